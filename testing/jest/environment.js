const { TestEnvironment } = require('jest-environment-jsdom');
const { propertiesWithResolvedValueImplemented } = require('jsdom/lib/jsdom/living/helpers/style-rules');

// `getByRole` reads the style of each element. To find an inherited visibility, jsdom would match all rules of the style
// sheets against all its ancestors too, which takes seconds on a screen with many views. Nothing here inherits one.
delete propertiesWithResolvedValueImplemented.visibility;

// Jest gives a worker 500 ms to end, and Node needs longer to free a large heap piece by piece. `process.exit` skips
// that. A timer or socket that a test has left open is still reported, since it keeps this event from firing.
if (process.send) process.once('beforeExit', () => process.exit());

const { TZ } = process.env;

/**
 * jsdom, plus the globals that it lacks but every browser and phone has.
 *
 * A test file can choose the device's time zone in its first comment:
 * `@jest-environment-options {"timeZone": "America/New_York"}`
 */
module.exports = class extends TestEnvironment {
  constructor(...args) {
    super(...args);
    const { timeZone = TZ } = args[0].projectConfig.testEnvironmentOptions;
    if (timeZone) process.env.TZ = timeZone;
    else delete process.env.TZ;
    const window = this.global;
    // Node's fetch accepts only Node's own headers and abort signals.
    Object.assign(window, {
      fetch,
      Headers,
      Request,
      Response,
      AbortController,
      AbortSignal,
      TextEncoder,
      TextDecoder,
    });
    window.crypto.subtle = crypto.subtle;
    // jsdom's `addEventListener` accepts only jsdom's own signals.
    for (const target of [window, window.EventTarget.prototype]) {
      const { addEventListener } = target;
      target.addEventListener = function (type, listener, options) {
        const signal = options?.signal;
        if (signal?.aborted) return;
        signal?.addEventListener('abort', () => this.removeEventListener(type, listener, options));
        addEventListener.call(this, type, listener, signal ? { ...options, signal: undefined } : options);
      };
    }
    window.matchMedia = (media) => ({
      matches: false,
      media,
      addEventListener() {},
      removeEventListener() {},
      addListener() {},
      removeListener() {},
    });
    window.ResizeObserver = class {
      observe() {}
      unobserve() {}
      disconnect() {}
    };
    window.XMLHttpRequest = class extends window.XMLHttpRequest {
      constructor() {
        super();
        // jsdom leaves the timeout's timer running after a request has failed, which keeps the Jest worker alive.
        this.addEventListener('loadend', () => {
          this.timeout = 0;
        });
      }
    };
  }
};
