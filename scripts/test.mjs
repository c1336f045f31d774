// npm test: everything that must hold before a change lands. Ends with how many checks and tests passed and failed.
// npm test -- <path>…: only the tests whose paths contain one of these, such as `track-tile` or `e2e/home`.
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { projectFiles } from '../tools/projectFiles.ts';
import { checks, runStep } from './steps.mjs';

const wanted = process.argv.slice(2).map((path) => path.replaceAll('\\', '/').replace(/^\.\//, ''));
const isPartial = wanted.length > 0;
const tests = projectFiles().filter(
  (file) => /\.test\.tsx?$/.test(file) && (!isPartial || wanted.some((path) => file.includes(path))),
);
const browserTests = tests.filter((file) => file.startsWith('e2e/'));
const jestTests = tests.filter((file) => !browserTests.includes(file));
if (tests.length === 0) {
  console.error(`No test file's path contains ${wanted.join(' or ')}`);
  process.exit(1);
}

const reports = 'dist/reports';
rmSync(reports, { recursive: true, force: true });
mkdirSync(reports, { recursive: true });

const total = { passed: 0, failed: 0 };

/** Counts a step as one test, or as the tests in its report. A failed step always counts at least one failure. */
async function count({ report, ...step }) {
  const succeeded = await runStep(step);
  const { passed, failed } =
    report && existsSync(report.file)
      ? report.count(readFileSync(report.file, 'utf8'))
      : { passed: Number(succeeded), failed: 0 };
  total.passed += passed;
  total.failed += succeeded ? failed : Math.max(failed, 1);
  return succeeded;
}

const jestReport = {
  file: `${reports}/jest.json`,
  count(text) {
    const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(text);
    return { passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites };
  },
};

const browserReport = {
  file: `${reports}/browser.tap`,
  count(text) {
    const sum = (kind) => Number(text.match(new RegExp(`^# ${kind} (\\d+)`, 'm'))?.[1] ?? 0);
    return { passed: sum('pass'), failed: sum('fail') + sum('cancelled') };
  },
};

const jest = {
  title: 'Jest',
  command: [
    ...['node_modules/jest/bin/jest.js', '--json', `--outputFile=${jestReport.file}`],
    // In a full run Jest shares the machine with two builds.
    ...(isPartial ? ['--runTestsByPath', ...jestTests] : ['--silent', '--maxWorkers=50%']),
  ],
  report: jestReport,
  canWait: true,
  isLive: true,
};

const browser = {
  title: 'The app in a browser',
  command: [
    ...['--import', 'tsx', '--test'],
    ...['--test-reporter=spec', '--test-reporter-destination=stdout'],
    ...['--test-reporter=tap', `--test-reporter-destination=${browserReport.file}`],
    ...browserTests,
  ],
  report: browserReport,
  isLive: true,
};

// The web build takes longest, and its last part uses one core only.
const preparations = [
  { title: 'The web build', command: ['scripts/build.mjs', 'web'] },
  { title: 'The development build', command: ['scripts/build.mjs', 'kit'], canWait: true },
  // Otherwise every test file would unpack it at the same time.
  { title: 'Chromium', command: ['--import', 'tsx', '--eval', "require('./e2e/browser.ts').findBrowser()"] },
];

const [prepared] = await Promise.all([
  Promise.all(browserTests.length > 0 ? preparations.map(count) : []),
  Promise.all(isPartial ? [] : checks.map(count)),
  jestTests.length > 0 && count(jest),
]);
if (browserTests.length > 0 && prepared.every(Boolean)) await count(browser);

console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed ? 1 : 0);
