/*
 * Checks the division into files on small graphs of numbered modules, then that the serializer
 * rejects output it can't split. The graphs need no bundle, as `planFiles` works on ids alone; the
 * rejections use a stub in place of Expo's serializer.
 */
import { planFiles, withSplitting } from './splitBundle';

/** Module 0 is the entry. Each module is given as its imports and its lazy imports. */
function plan(graph: Record<number, [number[], number[]?]>) {
  const modules = new Map(
    Object.entries(graph).map(([id, [imports, lazyImports = []]]) => [Number(id), { imports, lazyImports }]),
  );
  const { entry, lazy } = planFiles(modules, [0]);
  return { 0: entry, ...Object.fromEntries(lazy) };
}

// In the third graph, module 2 is first reached through 1, with 0, 1 and 8 loaded. The path
// through 4 has loaded only 0 and 4, so just 0 remains certain, and 3, opened from 2, must now
// bring 8 itself.
test.each<[string, Parameters<typeof plan>[0], object]>([
  [
    'what two screens share is in both their files, and in no other',
    { 0: [[9], [1, 2, 3]], 1: [[8, 9]], 2: [[8]], 3: [[]], 8: [[]], 9: [[]] },
    { 0: [0, 9], 1: [1, 8], 2: [2, 8], 3: [3] },
  ],
  [
    'a screen omits what the file that opens it has already loaded',
    { 0: [[], [1]], 1: [[8], [2]], 2: [[8]], 8: [[]] },
    { 0: [0], 1: [1, 8], 2: [2] },
  ],
  [
    'unless another import path leads to it, or to a screen before it',
    { 0: [[], [1, 4]], 1: [[8], [2]], 2: [[], [3]], 3: [[8], [2]], 4: [[], [2]], 8: [[]] },
    { 0: [0], 1: [1, 8], 2: [2], 3: [3, 8], 4: [4] },
  ],
  [
    'a screen that another imports keeps a file of its own; one that the entry imports needs none',
    { 0: [[3], [1, 2, 3]], 1: [[2]], 2: [[]], 3: [[]] },
    { 0: [0, 3], 1: [1, 2], 2: [2] },
  ],
])('%s', (_, graph, files) => expect(plan(graph)).toEqual(files));

// Each source gets one check further than the one before. The last is parsed as module 0, which
// the empty graph doesn't have.
test.each([
  ['another layout', 'run();\n', 'layout is unknown'],
  ['another kind of definition', 'runtime\n__d(function(){},"a",[]);\n__r(0);', 'a module ends in'],
  ['an unknown module', 'runtime\n__d(function(){},0,[]);\n__r(0);', 'graph lacks'],
])('%s in the output of Metro stops the build', async (_, source, message) => {
  const serialize = withSplitting(async () => ({ artifacts: [{ source }] }));
  await expect(serialize('index.ts', [], { dependencies: new Map() }, {})).rejects.toThrow(message);
});
