/*
 * Stands in for the native side of Expo's modules inside the test engine. `installExpo` gives each
 * module in the list idle members first, then lays the implementations from `results` over them.
 * These read and change the shared `device`, through which a test sets conditions and sees
 * effects, while `fetch` goes out through `send`. Errors and byte arrays handed to the bundle are
 * built from the engine's own classes, since Node's would fail an `instanceof` there.
 */
import { randomFillSync, randomUUID } from 'node:crypto';
import type { NativeModules } from '../../../scripts/nativeModules';
import type { Engine } from '../engine';
import type { Network, NativeResponse as Received } from './network';
import type { Device } from './reactNative';

type Listener = (...args: unknown[]) => void;

class EventEmitter {
  // Private, because the app reads all other properties of shared objects.
  #listeners: [string, Listener][] = [];
  /**
   * The returned handle removes by event and function, so if the same pair was added twice, one
   * call to `remove` takes away both.
   */
  addListener(event: string, listener: Listener) {
    this.#listeners.push([event, listener]);
    return { remove: () => this.removeListener(event, listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.#listeners = this.#listeners.filter((each) => each[0] !== event || each[1] !== listener);
  }
  removeAllListeners(event: string) {
    this.#listeners = this.#listeners.filter((each) => each[0] !== event);
  }
  /**
   * Removing a listener replaces the array instead of changing it, so an `emit` under way still
   * calls every listener it started with.
   */
  emit(event: string, ...args: unknown[]) {
    for (const [name, listener] of this.#listeners) if (name === event) listener(...args);
  }
  listenerCount = (event: string) => this.#listeners.filter(([name]) => name === event).length;
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

/** The native half of `fetch`. */
function fetchModule({ classes }: Engine, send: Network) {
  // Created empty by the app and filled by `receive` once the server has answered. Until then the
  // status reads -1 and the headers are empty.
  class NativeResponse extends SharedObject {
    #received?: Received;
    receive(received: Received) {
      this.#received = received;
      return this;
    }
    bodyUsed = false;
    redirected = false;
    statusText = '';
    get _rawHeaders() {
      return this.#received?.headers ?? [];
    }
    get status() {
      return this.#received?.status ?? -1;
    }
    get url() {
      return this.#received?.url ?? '';
    }
    /**
     * Returns the whole body at once instead of streaming it in pieces.
     */
    startStreaming = async () => classes.Uint8Array.from(this.#received?.body ?? []);
    cancelStreaming() {}
    arrayBuffer = async () => classes.Uint8Array.from(this.#received?.body ?? []).buffer;
    text = async () => String(this.#received?.body);
  }
  class NativeRequest extends SharedObject {
    #cancel = () => {};
    constructor(readonly response: NativeResponse) {
      super();
    }
    start(
      url: string,
      { method = 'GET', headers = [] }: { method?: string; headers?: [string, string][] },
      body?: Uint8Array,
    ) {
      return new Promise((resolve, reject) => {
        // Cancelling rejects the promise but doesn't stop the request on the network. A response
        // that arrives afterwards can't settle the promise again.
        this.#cancel = () => reject(new classes.Error('The operation was aborted.'));
        send({ method, url, headers, body: body ?? undefined }, (response) =>
          response instanceof Error
            ? reject(new classes.Error(response.message))
            : resolve(this.response.receive(response)),
        );
      });
    }
    /**
     * Looks up the current function at each call: before `start` it does nothing, afterwards it
     * rejects.
     */
    cancel = () => this.#cancel();
  }
  return { NativeRequest, NativeResponse };
}

/** Its videos never finish loading. */
function videoModule(device: Device) {
  class VideoPlayer extends SharedObject {
    play() {
      device.playsVideo = true;
    }
    pause() {
      device.playsVideo = false;
    }
  }
  return { VideoPlayer };
}

/**
 * Takes the answer from the device at the time of the call, so a test can change it while the app
 * runs.
 */
const notificationPermission = async ({ allowsNotifications: granted }: Device) => ({
  granted,
  canAskAgain: true,
  status: granted ? 'granted' : 'denied',
});

/** The modules whose results matter. */
const results = (engine: Engine, device: Device, send: Network) => ({
  ExpoApplication: {
    applicationName: 'Quorid',
    applicationId: 'com.norvale.quorid',
    nativeApplicationVersion: '1.0.0',
  },
  ExpoCrypto: { getRandomValues: randomFillSync, randomUUID },
  ExpoFetchModule: fetchModule(engine, send),
  ExpoSecureStore: {
    // The synchronous and asynchronous calls share one map, and a missing key gives null.
    getValueWithKeySync: (key: string) => device.secrets.get(key) ?? null,
    getValueWithKeyAsync: async (key: string) => device.secrets.get(key) ?? null,
    // The value comes before the key, in both setters.
    setValueWithKeySync(value: string, key: string) {
      if (device.isKeyBroken) throw new engine.classes.Error('Failed to obtain information about key');
      device.secrets.set(key, value);
    },
    setValueWithKeyAsync: async (value: string, key: string) => void device.secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void device.secrets.delete(key),
  },
  ExpoLocalization: {
    // The language is what precedes the first hyphen and the region what follows the last: 'de-CH'
    // gives 'de' and 'CH'. A tag without a hyphen would be used whole for both.
    getLocales: () => [
      {
        languageTag: device.locale,
        languageCode: device.locale.replace(/-.*/, ''),
        regionCode: device.locale.replace(/.*-/, ''),
        textDirection: device.isRTL ? 'rtl' : 'ltr',
        measurementSystem: 'metric',
      },
    ],
    getCalendars: () => [{ calendar: 'gregory', timeZone: device.timeZone, uses24hourClock: true, firstWeekday: 1 }],
  },
  ExpoAsset: { downloadAsync: async (url: string) => `file:///cache/${url.replace(/.*\//, '')}` },
  ExpoFontLoader: { getLoadedFonts: () => [] },
  ExponentConstants: { executionEnvironment: 'bare' },
  ExpoVideo: videoModule(device),
  ExpoWebBrowser: {
    async openBrowserAsync(url: string) {
      device.openedUrls.push(url);
      return { type: 'opened' };
    },
  },
  ExpoNotificationPermissionsModule: {
    getPermissionsAsync: () => notificationPermission(device),
    // Android prompts a second time after a refusal, and then never again.
    requestPermissionsAsync() {
      // Counts each request, whatever the answer, so that a test can tell how often the user was
      // asked.
      device.notificationPrompts++;
      return notificationPermission(device);
    },
  },
  ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
  ExpoNotificationPresenter: {
    async dismissAllNotificationsAsync() {
      device.notifications = [];
    },
  },
  ExpoPushTokenManager: {
    getDevicePushTokenAsync: async () => device.pushToken,
    // Ending the registration replaces the token, so the next call to `getDevicePushTokenAsync`
    // returns a different one.
    async unregisterForNotificationsAsync() {
      device.pushToken = randomUUID();
    },
  },
});

type Offered = Pick<NativeModules['expo'][string], 'functions' | 'asyncFunctions' | 'properties'>;

/** An implementation of everything that is offered, which does nothing. */
const idle = ({ functions, asyncFunctions, properties }: Offered) => ({
  ...Object.fromEntries(functions.map((name) => [name, () => undefined])),
  ...Object.fromEntries(asyncFunctions.map((name) => [name, async () => undefined])),
  ...Object.fromEntries(properties.map((name) => [name, null])),
});

/**
 * Builds the global `expo` object from the description of the native modules. A module without an
 * entry in `results` still offers all its functions, which return undefined, or a promise of it,
 * and its properties, which are null.
 */
export function installExpo(engine: Engine, expo: NativeModules['expo'], device: Device, send: Network) {
  const known: Record<string, object> = results(engine, device, send);
  const modules = Object.entries(expo).map(([name, offered]) => {
    const classes = Object.entries(offered.classes).map(([className, members]) => {
      // Each native class gets a subclass of its own, because its idle members go onto the
      // prototype and would otherwise mix with those of other classes.
      class Shared extends SharedObject {}
      Object.assign(Shared.prototype, idle(members));
      return [className, Shared];
    });
    // Each view is registered under the module's name alone and under module and view name joined
    // by an underscore.
    const views = Object.entries(offered.views).flatMap(([viewName, view]) => [
      [name, idle(view)],
      [`${name}_${viewName}`, idle(view)],
    ]);
    const members = { ...idle(offered), ...Object.fromEntries(classes), ViewPrototypes: Object.fromEntries(views) };
    // The order matters: later sources win, so the implementations in `known` replace the idle
    // members of the same name.
    return [name, Object.assign(new NativeModule(), members, known[name])];
  });
  engine.global.expo = {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules: Object.fromEntries(modules),
    uuidv4: randomUUID,
    // Without a view name, the module's first view counts. An unknown module or view gives
    // undefined. Every prop is declared valid, and each event is registered under its own name.
    getViewConfig(moduleName: string, viewName?: string) {
      const { views = {} } = expo[moduleName] ?? {};
      const view = viewName ? views[viewName] : Object.values(views)[0];
      return (
        view && {
          validAttributes: Object.fromEntries(view.props.map((name) => [name, true])),
          directEventTypes: Object.fromEntries(view.events.map((name) => [name, { registrationName: name }])),
        }
      );
    },
  };
}
