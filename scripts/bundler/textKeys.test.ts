/*
 * Compiles single calls of `t` to show which ones get a digest as their key and which stay as
 * written.
 */
import { transformSync } from '@babel/core';
import textKeys from './textKeys';

const compiled = (source: string, module = '@/core/i18n') => {
  const start = `import { t } from '${module}';\n`;
  const options = { filename: 'Screen.js', configFile: false, compact: true, plugins: [textKeys] };
  // Cuts the import off, up to the first semicolon, so that only the call is compared.
  return transformSync(start + source, options)?.code?.replace(/^.*?;/, '');
};

// The digest of the second text is that of `Hi {name}`: spaces inside the braces don't change a
// key, but `defaultValue` keeps them.
test.each([
  ["t('Elapsed')", '"0149ff06f6ee6467cd142dabe619d0fc",{defaultValue:\'Elapsed\'}'],
  ["t('Hi {{ name }}', { name })", '"fce01a491db74da6cfcc8c9219e2e2e4",{defaultValue:\'Hi {{ name }}\',name}'],
  ["t('learn-more', { defaultValue: 'Elapsed' })", "'learn-more',{defaultValue:'Elapsed'}"],
  ["t('days', { count, defaultValue_one: 'A day' })", "'days',{count,defaultValue_one:'A day'}"],
  ['t(tracker.id)', 'tracker.id'],
])('%s', (source, passed) => {
  expect(compiled(source)).toBe(`t(${passed});`);
});

test('functions of the same name in packages and parameters stay as they are', () => {
  expect(compiled("t('Elapsed')", 'package')).toBe("t('Elapsed');");
  expect(compiled("const label = (t) => t('Elapsed')")).toBe("const label=t=>t('Elapsed');");
});
