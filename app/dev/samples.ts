import type { ScreenSamples } from '@/common/navigation';

const files = require.context<{ default: ScreenSamples }>('../..', true, /^\.\/(?!node_modules).*\.screens\.tsx?$/);

/** The samples of all files "x.screens.ts", which form the group "x". */
export const samples = files.keys().flatMap((file) => {
  const group = file.replace(/.*\/|\.screens\.tsx?$/g, '');
  return Object.entries(files(file).default).map(([title, sample]) => {
    const href = `/screens/${group}/${title.toLowerCase().replaceAll(/\W+/g, '-')}`;
    return { group, title, href, sample };
  });
});
