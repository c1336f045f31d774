import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

test('new texts get keys, and existing keys are kept', () => {
  const file = join(mkdtempSync(join(tmpdir(), 'texts-')), 'Screen.tsx');
  const screen = (elapsed: string, spots: string, badges: string, tap: string) => `
    const title = t('${elapsed}', { defaultValue: 'Elapsed' });
    const spots = i18nInstance.t('${spots}', { defaultValue: '{{ openSpots }} spot left!', openSpots });
    const badges = t("${badges}", { count, defaultValue_one: 'One badge', defaultValue_other: '{{count}} badges' });
    const hint = <Trans i18nKey="${tap}" defaults="<here>Tap</here>" components={{ here: <Text /> }} />;
    const kept = t('learn-more', { defaultValue: 'Elapsed' });`;
  writeFileSync(file, screen('#', '#', '#', '#'));
  execFileSync(process.execPath, ['tools/i18n.mjs', 'keys', file]);
  expect(readFileSync(file, 'utf8')).toBe(
    screen(
      '0149ff06f6ee6467cd142dabe619d0fc',
      '07d09a528b8199840954ada0c680da49',
      '35fc59287ee8303a0ebad91b5943bc56',
      'eec0db9b620fde1552496f28e0fc44f4',
    ),
  );
});
