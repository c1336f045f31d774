import { readFileSync } from 'node:fs';
import type { NativeModules } from '../../scripts/nativeModules';
import { createEngine } from './engine';
import { installExpo } from './native/expo';
import { createNetwork } from './native/network';
import { type Device, reactNativeModules } from './native/reactNative';
import { createRenderer } from './native/renderer';
import { installRuntime } from './native/runtime';

const folder = 'dist/phone';

export type PhoneOptions = {
  /** The URL of the stand-in server. */
  origin: string;
  locale: string | undefined;
  /** The link that starts the app. */
  link?: string;
  /** What the app has put into the secure storage before. */
  secrets?: Record<string, string>;
  bundle?: string;
};

/** An engine for the Android bundle, with a stand-in for the native side of a phone around it. */
export function openPhone({
  origin,
  locale = 'en-US',
  link,
  secrets = {},
  bundle = `${folder}/index.js`,
}: PhoneOptions) {
  const native: NativeModules = JSON.parse(readFileSync(`${folder}/nativeModules.json`, 'utf8'));
  const device: Device = {
    locale,
    isRTL: locale.startsWith('ar'),
    timeZone: 'UTC',
    link: link ?? null,
    isInBackground: false,
    storage: new Map(),
    secrets: new Map(Object.entries(secrets)),
    isKeyBroken: false,
    hasCookies: true,
    openedUrls: [],
    playsVideo: false,
    notificationPrompts: 0,
    allowsNotifications: false,
    notifications: [],
    pushToken: 'first',
    problems: [],
    openRequests: 0,
  };
  const engine = createEngine(locale, (error) => device.problems.push(String(Object(error).stack ?? error)));
  const callable = installRuntime(engine, (message) => device.problems.push(message));
  const emitDeviceEvent = (event: string, payload: unknown = null) =>
    callable('RCTDeviceEventEmitter').emit(event, payload);
  const { modules: domModules, ...renderer } = createRenderer(engine, emitDeviceEvent);
  const send = createNetwork(engine, device, origin);

  const implemented: Record<string, object> = {
    ...domModules,
    ...reactNativeModules(engine, device, send, emitDeviceEvent),
  };
  const modules = Object.fromEntries(
    Object.entries(native.specs).map(([name, methods]) => {
      const idle = Object.fromEntries(methods.map((method) => [method, () => undefined]));
      return [name, { ...idle, getConstants: () => ({}), ...implemented[name] }];
    }),
  );
  engine.global.nativeModuleProxy = modules;
  engine.global.__turboModuleProxy = (name: string) => modules[name] ?? null;
  installExpo(engine, native.expo, device, send);

  return {
    renderer,
    device,
    engine,
    emitDeviceEvent,
    /** Loads the bundle and shows a component that it registers, as the app's native part does. */
    start(component = 'quorid') {
      engine.run(bundle);
      callable('AppRegistry').runApplication(component, { rootTag: 1, initialProps: {} }, 1);
    },
  };
}
