const { TestEnvironment } = require('jest-environment-jsdom');

/** jsdom, with what every browser and phone has and it lacks. */
module.exports = class extends TestEnvironment {
  constructor(...args) {
    super(...args);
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
