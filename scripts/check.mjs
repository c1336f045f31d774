// npm run check: everything that can be told without running the app.
import { checks, runStep } from './steps.mjs';

const results = await Promise.all(checks.map(runStep));
process.exitCode = results.every(Boolean) ? 0 : 1;
