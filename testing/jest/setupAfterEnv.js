const { resetModules } = require('@/platform/startup/resetBeforeTest.fake');
const { apiServer } = require('./apiServer');

/** Replaces Testing Library's message, which prints the DOM: the providers' empty views alone exceed its length limit. */
function getElementError(message) {
  const error = new Error(
    message?.includes('On screen:') ? message : `${message}\n\nOn screen: ${document.body.textContent}`,
  );
  // By this name, `findBy…` knows that the stack has to begin in the test.
  error.name = 'TestingLibraryElementError';
  // Jest shows the code of the stack's first line, which would be this function.
  Error.captureStackTrace(error, getElementError);
  return error;
}

if (globalThis.document)
  require('@testing-library/dom').configure({
    // A busy machine can need several seconds for a `waitFor`.
    asyncUtilTimeout: 10_000,
    getElementError,
  });

// Each of these is harmless, and printed with a long stack.
const harmless = [
  // Some routes have a callback in their parameters. That would only matter if the navigation state were saved.
  /^Non-serializable values were found in the navigation state/,
  // A further page leaves out `@client` fields, which the cache computes whenever they are read.
  /go\.apollo\.dev.*%22message%22%3A52%2C/,
];
const { warn } = console;
console.warn = (...args) => harmless.some((text) => text.test(args[0])) || warn(...args);

beforeEach(resetModules);
afterAll(() => void apiServer.close());
