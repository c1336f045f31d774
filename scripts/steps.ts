import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { constants, setPriority } from 'node:os';

export type Step = {
  title: string;
  /** A Node script with its arguments. */
  command: string[];
  /** Prints the output as it comes. */
  isLive?: boolean;
  /** Runs with a lower priority than the other steps. */
  canWait?: boolean;
  /** What to add to the output of a failure. */
  hint?(output: string): string;
};

/**
 * Runs a Node script and resolves to whether it succeeded. Steps run side by side, so a step's output is printed in
 * one piece when it ends, unless it `isLive`.
 */
export async function runStep({ title, command, isLive, canWait, hint }: Step) {
  const start = Date.now();
  const child = spawn(process.execPath, command, { stdio: isLive ? 'inherit' : 'pipe' });
  if (canWait && child.pid) setPriority(child.pid, constants.priority.PRIORITY_BELOW_NORMAL);
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream?.on('data', (text) => (output += text));
  const [code] = await once(child, 'close');
  console.log(`${code === 0 ? '✔' : '✖'} ${title} (${Math.round((Date.now() - start) / 1000)} s)`);
  if (code !== 0) console.log(output + (hint?.(output) ?? ''));
  return code === 0;
}

export const checks: Step[] = [
  { title: 'Generated code', command: ['--import', 'tsx', 'tools/codegen.ts', '--check'] },
  { title: 'Texts', command: ['--import', 'tsx', 'tools/i18n.ts', '--check'] },
  { title: 'Imports', command: ['--import', 'tsx', 'tools/checkImports.ts'] },
  {
    title: 'Unused code',
    command: ['node_modules/knip/bin/knip.js'],
    hint: () => 'Remove what nothing uses. If other apps call it, add its file to the list in knip.jsonc.\n',
  },
  {
    title: 'Types',
    command: ['node_modules/typescript/bin/tsc'],
    // The compiler compares a mistyped route with an unrelated one, which misleads.
    hint: (output) =>
      output.includes("parameter of type '[screen: ")
        ? "A route's name or parameters are wrong. Use its route function, or declare it in its feature's routes.ts.\n"
        : '',
  },
  {
    title: 'Lint and format ("npm run format" fixes what it can)',
    command: [
      'node_modules/@biomejs/biome/bin/biome',
      'ci',
      '--error-on-warnings',
      `--colors=${process.stdout.isTTY ? 'force' : 'off'}`,
    ],
    hint: (output) =>
      output.includes('noJsxLiterals')
        ? "Translate what users read, as in {t('Hello')}. Write a text that needs no translation in braces: {'VISA'}.\n"
        : '',
  },
];
