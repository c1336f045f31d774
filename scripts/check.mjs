// npm run check: all static checks, which don't need to run the app.
import { checks, runStep } from './steps.mjs';

const results = await Promise.all(checks.map(runStep));
process.exitCode = results.every(Boolean) ? 0 : 1;
