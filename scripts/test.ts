// npm test: everything that must hold before a change lands. Ends with how many checks and tests passed and failed.
// npm test -- <path>… <flag>…: only the tests whose paths contain one of these, such as `track-tile` or `e2e/home`.
// The first flag and all that follows it go to Jest, or to Playwright if only browser tests are chosen.
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { projectFiles } from '../tools/projectFiles';
import { checks, runStep, type Step } from './steps';

const args = process.argv.slice(2);
const firstFlag = args.findIndex((arg) => arg.startsWith('-'));
const flags = firstFlag < 0 ? [] : args.slice(firstFlag);
const paths = args.slice(0, args.length - flags.length).map((path) => path.replaceAll('\\', '/').replace(/^\.\//, ''));

const tests = [...readdirSync('.'), ...projectFiles()]
  .filter((file) => /\.test\.tsx?$/.test(file))
  .filter((file) => paths.length === 0 || paths.some((path) => file.includes(path)));
const browserTests = tests.filter((file) => file.startsWith('e2e/'));
const jestTests = tests.filter((file) => !browserTests.includes(file));

const reports = 'dist/reports';
const total = { passed: 0, failed: 0 };

type Report = { file: string; count(report: string): { passed: number; failed: number } };

/** Counts a step as one test, or as the tests in its report. A failed step always counts at least one failure. */
async function count({ report, ...step }: Step & { report?: Report }) {
  const succeeded = await runStep(step);
  const { passed, failed } =
    report && existsSync(report.file)
      ? report.count(readFileSync(report.file, 'utf8'))
      : { passed: Number(succeeded), failed: 0 };
  total.passed += passed;
  total.failed += succeeded ? failed : Math.max(failed, 1);
  return succeeded;
}

function jest(...options: string[]) {
  const report: Report = {
    file: `${reports}/jest.json`,
    count(text) {
      const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(text);
      return { passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites };
    },
  };
  const command = ['node_modules/jest/bin/jest.js', '--json', `--outputFile=${report.file}`, ...options];
  return count({ title: 'Jest', command, report, canWait: true, isLive: true });
}

function playwright(...options: string[]) {
  const report: Report = {
    file: `${reports}/browser.json`,
    count(text) {
      const { stats, errors } = JSON.parse(text);
      return { passed: stats.expected, failed: stats.unexpected + errors.length };
    },
  };
  const command = ['node_modules/@playwright/test/cli.js', 'test', ...options];
  return count({ title: 'The app in a browser and on a phone', command, report, isLive: true });
}

const builds = {
  // This takes longest, and its last part uses one core only.
  web: { title: 'The web build', command: ['--import', 'tsx', 'scripts/build.ts', 'web'], isLive: true },
  kit: {
    title: 'The development build',
    command: ['--import', 'tsx', 'scripts/build.ts', 'kit'],
    isLive: true,
    canWait: true,
  },
  phone: {
    title: 'The Android bundle',
    command: ['--import', 'tsx', 'scripts/build.ts', 'phone'],
    isLive: true,
    canWait: true,
  },
};

function buildOpenedBy(file: string) {
  if (file.startsWith('e2e/phone/')) return 'phone';
  return readFileSync(file, 'utf8').includes('web: developmentBuild') ? 'kit' : 'web';
}

/** Builds what the browser tests open, unless it is current. */
async function build() {
  const names = new Set(browserTests.map(buildOpenedBy));
  const results = await Promise.all([...names].map((name) => count(builds[name])));
  return results.every(Boolean);
}

async function runAll() {
  const [areBuilt] = await Promise.all([
    build(),
    Promise.all(checks.map(count)),
    // Jest shares the machine with the builds.
    jest('--silent', '--maxWorkers=50%'),
  ]);
  if (areBuilt) await playwright();
}

async function runChosen() {
  const isForBrowser = jestTests.length === 0;
  if (!isForBrowser) await jest(...(paths.length > 0 ? ['--runTestsByPath', ...jestTests] : []), ...flags);
  if ((isForBrowser || (browserTests.length > 0 && flags.length === 0)) && (await build()))
    await playwright(...browserTests, ...flags);
}

async function run() {
  if (tests.length === 0) throw new Error(`No test file's path contains ${paths.join(' or ')}`);
  rmSync(reports, { recursive: true, force: true });
  mkdirSync(reports, { recursive: true });
  await (args.length === 0 ? runAll() : runChosen());
  if (total.passed + total.failed === 0) throw new Error(`No test matches ${flags.join(' ')}`);
  console.log(`\n${total.passed} passed, ${total.failed} failed`);
  process.exitCode = total.failed ? 1 : 0;
}

run().catch((error) => {
  console.error(error.message);
  process.exitCode = 1;
});
