import { setTimeout as wait } from 'node:timers/promises';
import type { serviceCalls } from '../../platform/services/serviceCalls';
import { test as base, expect } from '../test';
import type { View } from './native/renderer';
import { openPhone, type PhoneOptions } from './openPhone';

export { expect };

type Label = string | RegExp;

const isText = ({ name }: View) => name === 'RCTText';
const isField = ({ name }: View) => name === 'AndroidTextInput';
const isSpinner = ({ name, props }: View) => name === 'AndroidProgressBar' && props.animating;
const isHidden = ({ props }: View) => props.display === 'none' || props.activityState === 0;

const isDisabled = ({ props, parent }: View): boolean =>
  Object(props.accessibilityState).disabled || (parent !== undefined && isDisabled(parent));

const textOf = (view: View): string =>
  view.name === 'RCTRawText' ? String(view.props.text) : view.children.map(textOf).join('');

/** What a user, a screen reader or a test may call a view. */
const labelsOf = (view: View) => {
  const { accessibilityLabel, placeholder, testID } = view.props;
  return [
    accessibilityLabel,
    placeholder,
    String(testID).replace(/.*:id\//, ''),
    isText(view) ? textOf(view) : undefined,
  ];
};

const isLabelled = (name: unknown, label: Label) =>
  typeof label === 'string' ? name === label : typeof name === 'string' && label.test(name);

const flatten = (views: View[]): View[] =>
  views.filter((view) => !isHidden(view)).flatMap((view) => [view, ...flatten(view.children)]);

/** The app on a phone, as its user holds it. */
async function startApp(component: string, options: PhoneOptions) {
  const { renderer, engine, device, start, emitDeviceEvent } = openPhone(options);
  const { views, emit } = renderer;
  const modal = () => flatten(views()).findLast(({ name }) => name === 'RCTModalHostView');
  /** An alert covers everything else, and so does a modal. */
  const visible = () => (device.alert ? [] : flatten(modal()?.children ?? views()));
  const text = () =>
    device.alert?.texts.join('\n') ??
    visible()
      .filter((view) => (isText(view) && !(view.parent && isText(view.parent))) || isField(view))
      .map((view) => (isField(view) ? `[${view.props.text ?? view.props.placeholder}]` : textOf(view)))
      .join('\n');

  /** Uncaught exceptions, console errors, and what the app has caught and sent to the crash reporter. */
  function takeProblems() {
    const calls: typeof serviceCalls = engine.global.serviceCalls ?? [];
    const reports = calls.splice(0).filter(({ operation }) => operation === 'notify');
    return [...device.problems.splice(0), ...reports.map(({ details }) => JSON.stringify(details))];
  }

  /** Waits for a result. The polls of Playwright would show up in its report. */
  async function until<Result>(expected: string, find: () => Result | undefined) {
    for (const start = Date.now(); Date.now() - start < 30_000; await wait(20)) {
      const result = find();
      if (result) return result;
    }
    throw new Error(`There is no ${expected} on this screen:\n${text()}\n\nProblems: ${takeProblems().join('\n')}`);
  }

  /** Waits for a view with this label. Of several, the last is the one on top. */
  const view = (label: Label, matches: (view: View) => boolean = () => true, index = -1) =>
    until(String(label), () =>
      visible()
        .filter((each) => matches(each) && labelsOf(each).some((name) => isLabelled(name, label)))
        .at(index),
    );

  async function touch(label: Label, index?: number) {
    const target = await view(label, (each) => !isDisabled(each), index);
    // Buttons ignore a second tap that follows too soon.
    engine.skip(1000);
    const touch = {
      identifier: 0,
      pageX: 5,
      pageY: 5,
      locationX: 5,
      locationY: 5,
      target: target.tag,
      timestamp: engine.now(),
    };
    const send = () => {
      emit(target, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch], targetTouches: [touch] });
      emit(target, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch], targetTouches: [] });
    };
    send();
    return send;
  }

  function leave() {
    device.isInBackground = true;
    engine.pauseTimers();
    engine.send(emitDeviceEvent, 'appStateDidChange', { app_state: 'background' });
  }

  start(component);
  return {
    device,
    takeProblems,
    text,
    close: engine.close,
    view,
    /** Sends an event that comes from a view itself, such as a crash of its web page. */
    emit,
    see: (expected: Label) =>
      until(String(expected), () => (typeof expected === 'string' ? text().includes(expected) : expected.test(text()))),
    async tap(label: Label, index?: number) {
      await touch(label, index);
      await wait(40);
    },
    /** Taps twice, while the app is so busy that it handles the second tap late. */
    async doubleTap(label: Label) {
      const repeat = await touch(label);
      await wait(40);
      engine.skip(2000);
      repeat();
    },
    whileBusy: engine.whileBusy,
    /** Presses a button of the open alert. */
    choose: (button: string) => until(button, () => device.alert?.press(button)),
    /** Taps, and leaves the app before any timer that the tap starts can fire. */
    async tapAndLeave(label: Label) {
      await touch(label);
      leave();
    },
    leave,
    changeTimeZone(timeZone: string) {
      device.timeZone = timeZone;
      engine.changeTimeZone(timeZone);
    },
    /** Does what the phone does for dark mode, when it is unfolded, or when it gets a keyboard. */
    changeConfiguration() {
      const { ExpoLocalization } = engine.global.expo.modules;
      for (const event of ['onLocaleSettingsChanged', 'onCalendarSettingsChanged'])
        engine.send(() => ExpoLocalization.emit(event));
    },
    /** Opens the app again after it was left. */
    reopen() {
      device.isInBackground = false;
      engine.send(emitDeviceEvent, 'appStateDidChange', { app_state: 'active' });
      engine.resumeTimers();
    },
    async type(label: Label, text: string) {
      const field = await view(label, isField);
      renderer.focus(field);
      emit(field, 'topChange', { text, eventCount: Number(field.props.mostRecentEventCount ?? 0) + 1 });
      if (!engine.isBusy())
        await until(`field with "${text}"`, () =>
          visible().find(({ tag, props }) => tag === field.tag && props.text === text),
        );
      return {
        /** Presses the keyboard's "Done". */
        submit() {
          emit(field, 'topSubmitEditing', { text });
          if (field.props.submitBehavior !== 'submit') renderer.blur(field);
        },
      };
    },
    /** Opens a link in an e-mail. */
    openLink: (url: string) => emitDeviceEvent('url', { url }),
    /** Waits until this text has gone, no request is open and nothing turns any more. */
    async loaded(previous: string) {
      await until(`screen without ${previous}`, () => !text().includes(previous));
      let calm = 0;
      await until('end of loading', () => {
        calm = device.openRequests > 0 || visible().some(isSpinner) ? 0 : calm + 1;
        return calm > 3;
      });
    },
    /** Android's back button, which first hides an open keyboard. The field keeps the focus. */
    back() {
      if (device.alert) return device.alert.pressBack();
      if (renderer.hideKeyboard()) return;
      const covering = modal();
      if (covering) emit(covering, 'topRequestClose');
      else engine.send(emitDeviceEvent, 'hardwareBackPress', null);
    },
  };
}

type Phone = Awaited<ReturnType<typeof startApp>>;

/** Playwright's `test`, whose `phone` starts the Android bundle with its own stand-in server. */
export const test = base.extend<{
  /** Whether the phone still has a session when the app starts. */
  isSignedIn: boolean;
  /** The root component to start. */
  component: string;
  /** The link that starts the app. */
  link: string | undefined;
  phone: Phone;
}>({
  // The server has no web build to serve.
  web: '',
  isSignedIn: [false, { option: true }],
  component: ['quorid', { option: true }],
  link: [undefined, { option: true }],
  phone: async ({ cloud, locale, isSignedIn, component, link }, use) => {
    const session = isSignedIn && JSON.stringify(cloud.signIn());
    const phone = await startApp(component, {
      origin: cloud.origin,
      locale,
      link,
      secrets: session ? { session } : {},
    });
    await use(phone);
    phone.close();
    expect(phone.takeProblems()).toEqual([]);
  },
});
