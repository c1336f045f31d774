import { missingProblem, missingTexts, tableProblems } from './i18nChecks';
import { findEdits, withNewKeys } from './i18nEdits';
import { textsOf, withKeys } from './i18nTexts';

test('new texts get keys where the source names them, and existing keys are kept', () => {
  const screen = (spots: string, badges: string, tap: string, fee: string) => `
    import { Trans, t } from '@/core/i18n';
    const title = t('Elapsed');
    const spots = t('${spots}', { defaultValue: '{{ openSpots }} spot left!', openSpots });
    const badges = t("${badges}", { count, defaultValue_one: 'One badge', defaultValue_other: '{{count}} badges' });
    const hint = <Trans i18nKey="${tap}" defaults="<here>Tap</here>" components={{ here: <Text /> }} />;
    const fee = formatMessage({ id: '${fee}', defaultMessage: '{fee}/month' }, { fee });
    const kept = t('learn-more', { defaultValue: 'Elapsed' });`;
  expect(withKeys('Screen.tsx', screen('#', '#', '#', '#'))).toBe(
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

test('the translations of edited texts move to the new keys, and the others stay', () => {
  const unused = {
    a1: 'Save it',
    b1: 'Welcome!',
    c1: 'Hello, {{name}}',
    cups_one: '{{count}} cup',
    cups_other: '{{count}} cups',
    gone: 'Invalid Password',
  };
  const added = {
    a2: 'Save it now',
    b2: 'Welcome',
    c2: 'Hello again, {{name}}!',
    glasses_one: '{{count}} big cup',
    glasses_other: '{{count}} big cups',
    cup: 'A cup',
    new: 'Log in with a password',
  };
  const edits = findEdits(unused, added);
  expect(edits).toEqual({ a1: 'a2', b1: 'b2', c1: 'c2', cups: 'glasses' });
  const arabic = { a1: 'حفظ', cups_few: '{{count}} أكواب', gone: 'مشاركة', kept: 'نعم' };
  expect(withNewKeys(arabic, edits)).toEqual({
    a2: 'حفظ',
    glasses_few: '{{count}} أكواب',
    gone: 'مشاركة',
    kept: 'نعم',
  });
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
