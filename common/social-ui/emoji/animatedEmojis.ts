/*
 * Builds the records of the animated emoji from one compact table. Each row is joined with the
 * type and image names from the config into an entry with one URL per environment. The keyed
 * library, the bare `lib` records and the search entries all derive from it, in the order of the
 * table.
 */
import { getConfig, settings } from '@/core/config';
import { animatedEmoji } from '@/core/config/animatedEmoji';

type Key = keyof typeof animatedEmoji;

/**
 * The `Key` type rejects a key that the config lacks, but the cast on `animatedEmojiLib` means
 * that a config key without a row here goes unreported.
 */
const rows: readonly (readonly [key: Key, name: string, keywords: readonly string[], sortOrder: number])[] = [
  ['ovra', 'OVRA', ['ovra'], 1],
  ['solvane', 'SOLVANE', ['solvane'], 1],
  ['autophagy', 'AUTOPHAGY', ['autophagy'], 1],
  ['autophagytwo', 'AUTOPHAGY 2', ['autophagytwo'], 1],
  ['fastinggoal', 'FASTING GOAL', ['fastinggoal'], 1],
  ['avocadotimes', 'AVOCADO TIMES', ['avocadotimes'], 1],
  ['growthhormone', 'GROWTH HORMONE', ['growthhormone'], 1],
  ['newcells', 'NEW CELLS', ['newcells'], 1],
  ['fatburning', 'FAT BURNING', ['fat-burning', 'fatburning'], 1],
  ['partyparrot', 'PARTY PARROT', ['partyparrot', 'parrot', 'party parrot'], 1],
  ['pandadance', 'PANDA DANCE', ['pandadance'], 1],
  ['clapping', 'CLAPPING', ['clapping'], 1],
  ['hamsterdance', 'HAMSTER DANCE', ['hamsterdance'], 1],
  ['thankyou', 'THANKYOU', ['thankyou'], 1],
  ['partywizard', 'PARTY WIZARD', ['partywizard'], 1],
  ['celebrate', 'CELEBRATE', ['celebrate'], 2],
  ['scienceparrot', 'SCIENCE PARROT', ['scienceparrot'], 2],
  ['kungfu', 'KUNGFU', ['kungfu'], 2],
];

/**
 * Runs for both environments while the module loads, so the config must be readable by then.
 */
const urlOf = (environment: 'dev' | 'prod', key: Key) =>
  `${getConfig(environment)?.apiBaseURL}/ovra/updates/image/${animatedEmoji[key][environment]}`;

const entryOf = ([key, name, keywords, sort_order]: (typeof rows)[number]) => ({
  key,
  /** The type under which a reaction with this emoji is stored. */
  type: animatedEmoji[key].type,
  keywords,
  category: 'animated',
  lib: {
    name,
    urlDev: urlOf('dev', key),
    urlProd: urlOf('prod', key),
    short_name: key,
    short_names: [key],
    text: null,
    texts: null,
    category: 'Animated',
    sort_order,
  },
});

export type AnimatedEmoji = ReturnType<typeof entryOf>;

/**
 * `Object.fromEntries` types its keys as plain strings, so the cast restores the known ones.
 */
export const animatedEmojiLib = Object.fromEntries(rows.map((row) => [row[0], entryOf(row)])) as Record<
  Key,
  AnimatedEmoji
>;

/** Only the `lib` records. From the panda on, they have a public image URL instead of one per environment. */
export const animatedEmojiLibData = Object.values(animatedEmojiLib).map(({ key, lib }, index) => {
  // The position in the table decides: indices 0 to 9, up to the party parrot, keep both URLs.
  // Inserting a row above the panda would move this boundary.
  if (index < 10) return lib;
  const { urlDev: _, urlProd: __, ...record } = lib;
  return { ...record, url: `${settings.emojiPictures.animated}/${key}` };
});

/** The entries for the search index, which have fewer keywords than the keyboard's rows. */
export const animatedEmojiArray = Object.values(animatedEmojiLib).map(({ key, keywords }) => ({
  keywords: key === 'partyparrot' ? keywords : [key],
  emoji_key: key,
}));
