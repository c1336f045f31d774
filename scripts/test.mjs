// npm test: all that must hold before a change lands. Ends with how many checks and tests passed and failed.
import { spawnSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';

const reports = 'dist/reports';
rmSync(reports, { recursive: true, force: true });
mkdirSync(reports, { recursive: true });

const run = (...args) => spawnSync(process.execPath, args, { stdio: 'inherit' }).status === 0;
const total = { passed: 0, failed: 0 };
const add = (passed, failed) => {
  total.passed += passed;
  total.failed += failed;
};

const bin = (name, file) => `node_modules/${name}/${file}`;
const checks = {
  'Generated code': ['tools/codegen.mjs', '--check'],
  Texts: ['tools/i18n.mjs', 'extract', '--check'],
  Types: [bin('typescript', 'bin/tsc')],
  'Lint and format': [bin('@biomejs/biome', 'bin/biome'), 'ci', `--colors=${process.stdout.isTTY ? 'force' : 'off'}`],
};
for (const [name, command] of Object.entries(checks)) {
  console.log(`\n${name}`);
  const passed = run(...command);
  add(Number(passed), Number(!passed));
}

/** A run that reports nothing (it crashed, say) counts as one failure. */
const read = (file, counts) => {
  try {
    add(...counts(readFileSync(`${reports}/${file}`, 'utf8')));
  } catch {
    add(0, 1);
  }
};

console.log('\nTests');
run(bin('jest', 'bin/jest.js'), '--silent', '--json', `--outputFile=${reports}/jest.json`);
read('jest.json', (text) => {
  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(text);
  return [numPassedTests, numFailedTests + numRuntimeErrorTestSuites];
});

console.log('\nThe app in a browser');
if (run('scripts/expo.mjs', 'export', '-p', 'web', '--clear', '--output-dir', 'dist/web')) {
  const reporters = ['spec', 'stdout', 'tap', `${reports}/browser.tap`].map(
    (value, place) => `--test-reporter${place % 2 ? '-destination' : ''}=${value}`,
  );
  // Node 20 finds no TypeScript by itself.
  const files = readdirSync('e2e').filter((name) => name.endsWith('.test.ts'));
  run('--import', 'tsx', '--test', ...reporters, ...files.map((name) => `e2e/${name}`));
  read('browser.tap', (text) => ['pass', 'fail'].map((kind) => Number(text.match(`# ${kind} (\\d+)`)[1])));
} else add(0, 1);

console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed ? 1 : 0);
