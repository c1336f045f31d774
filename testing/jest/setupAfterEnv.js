const { resetModules } = require('@/platform/startup/resetBeforeTest.fake');
const { apiServer } = require('./apiServer');

if (globalThis.document)
  require('@testing-library/dom').configure({
    // A busy machine can need several seconds for a `waitFor`.
    asyncUtilTimeout: 10_000,
    // The default message prints the DOM, where the providers' empty views alone exceed the length limit.
    getElementError: (message) =>
      new Error(message?.includes('On screen:') ? message : `${message}\n\nOn screen: ${document.body.textContent}`),
  });

beforeEach(resetModules);
afterAll(() => void apiServer.close());
