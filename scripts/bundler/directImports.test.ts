/*
 * Gives Babel one import or export at a time and compares the whole output with the expected text.
 * The sources are written to a temporary folder as real files when this module loads, and the
 * plugin gets that folder as its `root`. The importing file exists only as a name in Babel's
 * options.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { transformSync } from '@babel/core';
import directImports from './directImports';

/**
 * What a file does on loading decides the outcome. `eager` imports `./register` for its effect, so
 * imports of it stay as they are. `feed/posts/Post.ts` calls `register`, so importing only `small`
 * from `feed` must still load it. `feed/likes.ts` exports just a type and is dropped, and
 * `resetBeforeTest` in `kit/sizes.ts` adds no import to the `Button` case.
 */
const files = {
  'kit/index.ts': `
    export { Button, Button as OldButton } from './buttons';
    export * from './sizes';
    export * as sizes from './sizes';
    export const version = 1;`,
  'kit/buttons/index.ts': `export { default as Button } from './Button';`,
  'kit/buttons/Button.web.tsx': 'export default () => <b />;',
  'kit/sizes.ts': 'export const { small } = { small: 1 }; export enum Large {} resetBeforeTest(reset);',
  'eager/index.ts': `import './register'; export { small } from '@/kit';`,
  'feed/index.ts': `export { small } from '@/kit'; export * from './posts'; export type { Like } from './likes';`,
  'feed/posts/index.ts': `export { Post } from './Post';`,
  'feed/posts/Post.ts': 'export const Post = 1; register(Post);',
  'feed/likes.ts': 'export type Like = 1; register();',
};

const root = mkdtempSync(join(tmpdir(), 'imports-'));
afterAll(() => rmSync(root, { recursive: true }));
for (const [path, code] of Object.entries(files)) {
  mkdirSync(dirname(join(root, path)), { recursive: true });
  writeFileSync(join(root, path), code);
}

test.each([
  ["import { Button } from '@/kit'", 'import { default as Button } from "@/kit/buttons/Button";'],
  ["import { OldButton as Old } from '../kit'", 'import { default as Old } from "@/kit/buttons/Button";'],
  ["export { small as tiny } from '@/kit'", 'export { small as tiny } from "@/kit/sizes";'],
  ["import { Large, version } from '@/kit'", 'import { Large } from "@/kit/sizes";\nimport { version } from "@/kit";'],
  ["import { sizes } from '@/kit'", 'import { sizes } from "@/kit";'],
  ["import * as kit from '@/kit'", 'import * as kit from "@/kit";'],
  ["import { small } from '@/eager'", 'import { small } from "@/eager";'],
  [
    "import { small } from '@/feed'",
    'import { noExport as _effect } from "@/feed/posts/Post";\n_effect;\nimport { small } from "@/kit/sizes";',
  ],
  ["import 'polyfill'", "import { noExport as _effect } from 'polyfill';\n_effect;"],
  ['import { a, b } from "package"', 'import { a, b } from "package";'],
])('%s', (source, expected) => {
  // The name puts the source in `app`, so `../kit` and `@/kit` mean the same folder. `configFile:
  // false` keeps the project's own Babel configuration out of the output.
  const options = { filename: join(root, 'app/Screen.js'), configFile: false, plugins: [[directImports, { root }]] };
  expect(transformSync(source, options)?.code).toBe(expected);
});
