import type { Engine } from '../engine';
import type { Network } from './network';
import { insets, screen } from './renderer';

type Done = (...results: unknown[]) => void;
type Body = { string?: string; base64?: string; formData?: unknown };

type AlertButton = 'buttonPositive' | 'buttonNegative' | 'buttonNeutral';
type Alert = { title: string; message: string; cancelable: boolean } & Partial<Record<AlertButton, string>>;

const alertButtons = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };

/** What a test can see and use of the modules below. */
export type Device = {
  locale: string;
  isRTL: boolean;
  timeZone: string;
  /** The link that has started the app. */
  link: string | null;
  isInBackground: boolean;
  /** The open alert. */
  alert?: { texts: string[]; press(button: string): boolean; pressBack(): void; close(): void };
  storage: Map<string, string>;
  secrets: Map<string, string>;
  /** Whether the key of the secure storage can't be read any more. Secrets can then only be deleted. */
  isKeyBroken: boolean;
  /** Of web pages and of the app's own requests. */
  hasCookies: boolean;
  openedUrls: string[];
  /** Whether a video plays, or will as soon as it has loaded. */
  playsVideo: boolean;
  statusBar?: string;
  /** How often the system has asked the user to allow notifications. */
  notificationPrompts: number;
  allowsNotifications: boolean;
  /** What the phone shows until the app removes it. */
  notifications: string[];
  /** Another one follows once the app has ended it. */
  pushToken: string;
  /** Uncaught exceptions and console errors. */
  problems: string[];
  openRequests: number;
};

/** The modules of React Native and its community whose results matter. All others do nothing. */
export function reactNativeModules(
  { global, call, later, now }: Engine,
  device: Device,
  send: Network,
  emit: (event: string, payload: unknown) => void,
) {
  const window = { ...screen, scale: 3, fontScale: 1 };
  const openRequests = new Set<number>();
  const { storage } = device;

  return {
    NativeMicrotasksCxx: { queueMicrotask: (work: () => void) => queueMicrotask(() => call(work)) },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (work: Done) => later(() => work({ didTimeout: false, timeRemaining: () => 10 })),
    },
    NativePerformanceCxx: { now, timeOrigin: () => Date.now() - now() },
    PlatformConstants: {
      getConstants: () => ({ Version: 35, reactNativeVersion: { major: 0, minor: 86, patch: 0 }, uiMode: 'normal' }),
    },
    DeviceInfo: { getConstants: () => ({ Dimensions: { window, screen: window }, isEdgeToEdge: true }) },
    I18nManager: { getConstants: () => ({ isRTL: device.isRTL, doLeftAndRightSwapInRTL: true }) },
    AppState: {
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (done: Done) => done({ app_state: 'active' }),
    },
    Appearance: { getColorScheme: () => 'light' },
    SourceCode: { getConstants: () => ({ scriptURL: 'assets://index.android.bundle' }) },
    RNCSafeAreaContext: {
      getConstants: () => ({ initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...screen } } }),
    },
    RNCNetInfo: {
      getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} }),
    },
    StatusBarManager: {
      getConstants: () => ({ HEIGHT: insets.top }),
      setStyle(style: string) {
        device.statusBar = style;
      },
    },
    IntentAndroid: {
      getInitialURL: async () => device.link,
      canOpenURL: async () => true,
      openURL: async (url: string) => void device.openedUrls.push(url),
    },
    DialogManagerAndroid: {
      getConstants: () => ({ ...alertButtons, buttonClicked: 'buttonClicked', dismissed: 'dismissed' }),
      showAlert({ title, message, cancelable, ...buttons }: Alert, _onError: unknown, onAction: Done) {
        // React Native doesn't show it when the app returns either.
        if (device.isInBackground) return;
        const close = (action = 'dismissed', button?: number) => {
          device.alert = undefined;
          later(onAction, action, button);
        };
        // There is only one, which the next one replaces.
        device.alert?.close();
        device.alert = {
          texts: [title, message, ...Object.values(buttons)],
          press(text) {
            const name = (['buttonPositive', 'buttonNegative', 'buttonNeutral'] as const).find(
              (each) => buttons[each] === text,
            );
            if (name) close('buttonClicked', alertButtons[name]);
            return name !== undefined;
          },
          pressBack: () => cancelable && close(),
          close,
        };
      },
    },
    ExceptionsManager: {
      reportException: ({ message, componentStack = '' }: { message: string; componentStack?: string }) =>
        void device.problems.push(message + componentStack),
    },
    RNCAsyncStorage: {
      multiGet: (keys: string[], done: Done) =>
        later(() =>
          done(
            null,
            keys.map((key) => [key, storage.get(key) ?? null]),
          ),
        ),
      multiSet(pairs: [string, string][], done: Done) {
        for (const [key, value] of pairs) storage.set(key, value);
        later(() => done(null));
      },
      multiRemove(keys: string[], done: Done) {
        for (const key of keys) storage.delete(key);
        later(() => done(null));
      },
      getAllKeys: (done: Done) => later(() => done(null, [...storage.keys()])),
    },
    Networking: {
      sendRequest(method: string, url: string, id: number, headers: [string, string][], data: Body, type: string) {
        openRequests.add(id);
        const body = data.base64 === undefined ? data.string : Buffer.from(data.base64, 'base64');
        send({ method, url, headers, body }, (response) => {
          if (!openRequests.delete(id)) return;
          if (response instanceof Error) return emit('didCompleteNetworkResponse', [id, response.message, false]);
          emit('didReceiveNetworkResponse', [id, response.status, Object.fromEntries(response.headers), url]);
          emit('didReceiveNetworkData', [id, response.body.toString(type === 'text' ? 'utf8' : 'base64')]);
          emit('didCompleteNetworkResponse', [id, null]);
        });
      },
      abortRequest: (id: number) => void openRequests.delete(id),
      clearCookies() {
        device.hasCookies = false;
      },
    },
    // Animations end at once, but none runs in the background.
    NativeAnimatedModule: {
      startAnimatingNode: (_id: number, _node: number, { toValue }: { toValue?: number }, done: Done) =>
        global.setTimeout(() => done({ finished: true, value: toValue })),
      getValue: (_node: number, done: Done) => done(0),
    },
  };
}
