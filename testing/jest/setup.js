const { apiServer } = require('./apiServer');

// Jest awaits this before it loads the test file, whose imports read the API's origin.
module.exports = async () => {
  // Without `unref`, a test file that fails to load would keep the worker alive: its `afterAll` never runs.
  await new Promise((resolve) => apiServer.listen(0, '127.0.0.1', resolve).unref());
  process.env.TEST_API_ORIGIN = `http://127.0.0.1:${apiServer.address().port}`;
};
