const { resetModules } = require('@/platform/startup/resetBeforeTest.fake');
const { apiServer } = require('./apiServer');

if (globalThis.document)
  require('@testing-library/dom').configure({
    // A busy machine needs seconds for what is waited for.
    asyncUtilTimeout: 10_000,
    // The default prints the DOM, of which the providers' empty views alone fill the limit.
    getElementError: (message) =>
      new Error(message?.includes('On screen:') ? message : `${message}\n\nOn screen: ${document.body.textContent}`),
  });

beforeEach(resetModules);
afterAll(() => void apiServer.close());
