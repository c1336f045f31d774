// npm run check: all static checks, which don't need to run the app.
import { checks, runStep } from './steps';

void Promise.all(checks.map(runStep)).then((results) => {
  process.exitCode = results.every(Boolean) ? 0 : 1;
});
