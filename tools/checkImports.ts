// Checks every import of the app against the table in layers.ts.
import { readFileSync } from 'node:fs';
import { importProblems } from './importRules';
import { projectFiles } from './projectFiles';

const problems = projectFiles()
  .filter((file) => /\.[jt]sx?$/.test(file))
  .flatMap((file) => importProblems(file, readFileSync(file, 'utf8')));

for (const problem of problems) console.error(problem);
process.exitCode = problems.length > 0 ? 1 : 0;
