import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { tableProblems } from './i18nChecks';

test('new texts get keys, and existing keys are kept', () => {
  const file = join(mkdtempSync(join(tmpdir(), 'texts-')), 'Screen.tsx');
  const screen = (elapsed: string, spots: string, badges: string, tap: string, fee: string) => `
    const title = t('${elapsed}', { defaultValue: 'Elapsed' });
    const spots = i18nInstance.t('${spots}', { defaultValue: '{{ openSpots }} spot left!', openSpots });
    const badges = t("${badges}", { count, defaultValue_one: 'One badge', defaultValue_other: '{{count}} badges' });
    const hint = <Trans i18nKey="${tap}" defaults="<here>Tap</here>" components={{ here: <Text /> }} />;
    const fee = formatMessage({ id: '${fee}', defaultMessage: '{fee}/month' }, { fee });
    const kept = t('learn-more', { defaultValue: 'Elapsed' });`;
  writeFileSync(file, screen('#', '#', '#', '#', '#'));
  execFileSync(process.execPath, ['--import', 'tsx', 'tools/i18n.ts', 'keys', file]);
  expect(readFileSync(file, 'utf8')).toBe(
    screen(
      '0149ff06f6ee6467cd142dabe619d0fc',
      '07d09a528b8199840954ada0c680da49',
      '35fc59287ee8303a0ebad91b5943bc56',
      'eec0db9b620fde1552496f28e0fc44f4',
      'aea0f79f8bcec7e3be2c1922747555a5',
    ),
  );
});

const english = {
  greeting: 'Hello <bold>{{name}}</bold>\n',
  seats_one: '{{count}} seat of {{ total }}',
  seats_other: '{{count}} seats of {{ total }}',
  place_ordinal_other: '{{count}}th',
  range: '{{min}} - {{max}}',
  plan: 'OMAD',
};
const german = {
  greeting: 'Hallo <bold>{{name}}</bold>\n',
  seats_one: 'Ein Platz von {{total}}',
  seats_other: '{{count}} Plätze von {{total}}',
};

test.each([
  [{}, []],
  [{ greeting: undefined }, ['it lacks 1 of the texts']],
  [{ seats_one: undefined }, ['it lacks 1 of the texts']],
  [{ greeting: 'Hallo <bold>{{name}}\n' }, ['its placeholders or tags differ']],
  [{ seats_other: 'Plätze von {{total}}' }, ['its placeholders or tags differ']],
  [{ greeting: 'Hallo <bold>{{name}}</bold>' }, ['its line breaks']],
  [{ greeting: 'Hallo <bold>{{name}}</bold>, wie geht es dir?\n' }, ['address the user as "Sie"']],
  [{ seats_few: '{{count}} Plätze von {{total}}' }, ['no code uses it']],
])('German texts with %j: %j', (changes, problems) => {
  const texts = JSON.parse(JSON.stringify({ ...german, ...changes }));
  const found = tableProblems({ language: 'de', namespace: 'translation', english, texts, sameAsEnglish: ['OMAD'] });
  expect(found).toEqual(problems.map((problem) => expect.stringContaining(problem)));
});
