import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { missingProblem, missingTexts, tableProblems } from './i18nChecks';
import { unusedTextProblems } from './i18nEdits';
import { textsOf } from './i18nTexts';

const textsFile = (source: string) => {
  const file = join(mkdtempSync(join(tmpdir(), 'texts-')), 'Screen.tsx');
  writeFileSync(file, source);
  return file;
};

test('new texts get keys where the source names them, and existing keys are kept', () => {
  const screen = (spots: string, badges: string, tap: string, fee: string) => `
    import { Trans, t } from '@/core/i18n';
    const title = t('Elapsed');
    const spots = t('${spots}', { defaultValue: '{{ openSpots }} spot left!', openSpots });
    const badges = t("${badges}", { count, defaultValue_one: 'One badge', defaultValue_other: '{{count}} badges' });
    const hint = <Trans i18nKey="${tap}" defaults="<here>Tap</here>" components={{ here: <Text /> }} />;
    const fee = formatMessage({ id: '${fee}', defaultMessage: '{fee}/month' }, { fee });
    const kept = t('learn-more', { defaultValue: 'Elapsed' });`;
  const file = textsFile(screen('#', '#', '#', '#'));
  execFileSync(process.execPath, ['--import', 'tsx', 'tools/i18n.ts', 'keys', file]);
  expect(readFileSync(file, 'utf8')).toBe(
    screen(
      '07d09a528b8199840954ada0c680da49',
      '35fc59287ee8303a0ebad91b5943bc56',
      'eec0db9b620fde1552496f28e0fc44f4',
      'aea0f79f8bcec7e3be2c1922747555a5',
    ),
  );
});

test.each([
  ["import { t } from '@/core/i18n'", 'translation'],
  ["import { t } from '../texts'", 'ovraapps-social'],
  ["import { useTranslation } from '@/experts/widget/text'; const { t } = useTranslation()", 'tk-widget'],
])("a text's namespace follows from: %s", (imports, namespace) => {
  const file = 'common/social-ui/post/PostFooter.tsx';
  const call = "t('reply', { defaultValue: 'Reply' })";
  expect(textsOf(file, `${imports}; ${call}`)).toMatchObject([{ namespace, forms: { '': 'Reply' } }]);
});

test('a text needs a key where the build adds none', () => {
  const source = "import { useTranslation } from '@/experts/widget/text'; const { t } = useTranslation(); t('Reply')";
  expect(() => textsOf('Screen.tsx', source)).toThrow("line 1: write t('#', { defaultValue: 'Reply' })");
});

test('each edited text is reported with the lines that keep its translations', () => {
  const source = `import { t } from '@/core/i18n';

export const greet = (name: string) => {
  return t('Welcome back, {{name}}!', { name });
};
export const title = t('Reminders for everything that you would otherwise forget to do until it is too late', {});
export const hint = <Text>{t('Welcome')}</Text>;
`;
  const file = textsFile(source);
  const placed = textsOf(file, source).map((text) => ({ ...text, file }));
  const unused = [
    { key: 'd35e0a', namespace: 'translation', english: 'Welcome!' },
    { key: '99cea0', namespace: 'translation', english: 'Hello, {{name}}' },
  ];
  const problems = unusedTextProblems(unused, placed).join('\n');
  expect(problems).toContain(`at ${file}:4:

  return t('99cea0', { defaultValue: 'Welcome back, {{name}}!', name });
`);
  expect(problems).toContain(`at ${file}:7:

export const hint = <Text>{t('d35e0a', { defaultValue: 'Welcome' })}</Text>;
`);
});

const english = {
  greeting: 'Hello <bold>{{name}}</bold>\n',
  seats_one: '{{count}} seat of {{ total }}',
  seats_other: '{{count}} seats of {{ total }}',
  place_ordinal_other: '{{count}}th',
  range: '{{min}} - {{max}}',
};
const german = {
  greeting: 'Hallo <bold>{{name}}</bold>\n',
  seats_one: 'Ein Platz von {{total}}',
  seats_other: '{{count}} Plätze von {{total}}',
};

test.each([
  [{}, []],
  [{ greeting: undefined }, ['lacks 1 text:']],
  [{ seats_one: undefined, seats_other: undefined }, ['lacks 1 text:']],
  [{ greeting: 'Hallo <bold>{{name}}\n' }, ['its placeholders or tags differ']],
  [{ seats_other: 'Plätze von {{total}}' }, ['its placeholders or tags differ']],
  [{ greeting: 'Hallo <bold>{{name}}</bold>' }, ['its line breaks']],
  [{ greeting: 'Hallo <bold>{{name}}</bold>, wie geht es dir?\n' }, ['address the user as "Sie"']],
  [{ seats_few: '{{count}} Plätze von {{total}}' }, ['no code uses it']],
])('German texts with %j: %j', (changes, problems) => {
  const texts = JSON.parse(JSON.stringify({ ...german, ...changes }));
  const table = { language: 'de' as const, namespace: 'translation', english, texts };
  const found = [...tableProblems(table), ...missingProblem('de', { translation: missingTexts(table) })];
  expect(found).toEqual(problems.map((problem) => expect.stringContaining(problem)));
});
