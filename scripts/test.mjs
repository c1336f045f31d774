// npm test: all that must hold before a change lands. Ends with how many checks and tests passed and failed.
import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';

const reports = 'dist/reports';
rmSync(reports, { recursive: true, force: true });
mkdirSync(reports, { recursive: true });

const total = { passed: 0, failed: 0 };

/** Counts as one, or as the tests of its report. A command that fails has one failure at least, whatever that says. */
function step(title, command, report) {
  console.log(`\n${title}`);
  const succeeded = spawnSync(process.execPath, command, { stdio: 'inherit' }).status === 0;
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

step('Generated code', ['tools/codegen.mjs', '--check']);
step('Texts', ['tools/i18n.mjs', 'extract', '--check']);
step('Types', ['node_modules/typescript/bin/tsc']);
step('Lint and format', [
  'node_modules/@biomejs/biome/bin/biome',
  'ci',
  `--colors=${process.stdout.isTTY ? 'force' : 'off'}`,
]);
step('Tests', ['node_modules/jest/bin/jest.js', '--silent', '--json', `--outputFile=${jestReport.file}`], jestReport);

if (step('The web build', ['scripts/build.mjs', 'web'])) {
  const reporters = [
    ...['--test-reporter=spec', '--test-reporter-destination=stdout'],
    ...['--test-reporter=tap', `--test-reporter-destination=${browserReport.file}`],
  ];
  // Node 20 finds no TypeScript by itself.
  const files = readdirSync('e2e').flatMap((name) => (name.endsWith('.test.ts') ? `e2e/${name}` : []));
  step('The app in a browser', ['--import', 'tsx', '--test', ...reporters, ...files], browserReport);
}

console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed ? 1 : 0);
