/**
 * Composes a portrait as layers of SVG from a haircut, a skin tone, a hair colour and an optional
 * extra. `portrait` looks up the given name in a table of fixed looks and asks the caller's
 * `choose` for whatever the table leaves open. The shirt and the backdrop always come from
 * `choose`. The keys of these colour tables also form the types of a look, so a misspelt colour in
 * the table of looks fails to compile.
 */
const skins = { pale: '#F9DCC6', fair: '#F0C3A0', tan: '#D39A6E', brown: '#A56B45', dark: '#7A4B33' } as const;
const hairs = { black: '#2A2324', brown: '#5B3A2A', auburn: '#9A4F2C', blond: '#D9A856', grey: '#B7B6BC' } as const;
/**
 * `as const` makes this a tuple that is known to have a first item, which `Choose` requires. With
 * a `choose` that takes a hash modulo the length, adding a colour reshuffles existing people: 10 %
 * 6 is 4, but 10 % 7 is 3.
 */
const shirts = ['#FF7B72', '#02BFF1', '#35C98B', '#FFC247', '#B75BFF', '#1C4B80'] as const;
const backdrops = ['#DDF3FB', '#FCE8DA', '#E3F6EA', '#F1E6FB', '#FFF3D4', '#E2E9F5'] as const;

/** Hair in front of the face, and what is behind it. */
const haircuts = {
  crop: [
    '',
    '<path d="M62 98c-6-36 10-56 38-56s44 20 38 56c-3-2-5-8-6-16-1-7-4-11-8-13-16 4-32 4-48 0-4 2-7 6-8 13-1 8-3 14-6 16z"/>',
  ],
  parted: [
    '',
    '<path d="M62 98c-8-34 6-58 36-58 26 0 48 14 40 58-3-2-5-8-6-15-1-6-4-10-9-12-20 2-36-2-46-10 0 8-6 14-9 22-2 6-3 12-6 15z"/>',
  ],
  curls: [
    '',
    '<path d="M60 92c-8-8-6-20 2-25 0-12 10-20 20-18 6-10 20-12 28-5 12-4 24 4 25 15 9 5 12 18 4 28 0 5-1 9-3 11-3-4-4-12-6-18-8 2-13-1-16-6-6 5-15 4-19-1-6 5-14 4-18 0-3 5-7 8-11 9-1 6-2 12-4 16-2-2-3-4-2-6z"/>',
  ],
  balding: [
    '',
    '<path d="M64 100c-8-4-10-22-3-29 4-4 9-1 8 5-1 8-4 14-5 24zM136 100c8-4 10-22 3-29-4-4-9-1-8 5 1 8 4 14 5 24z"/>',
  ],
  afro: [
    '<circle cx="100" cy="80" r="54"/>',
    '<path d="M62 92c0-28 14-44 38-44s38 16 38 44c-8-16-20-24-38-24s-30 8-38 24z"/>',
  ],
  long: [
    '<path d="M54 160c-8-78 8-122 46-122s54 44 46 122c-14 10-78 10-92 0z"/>',
    '<path d="M62 100c-4-34 10-54 38-54s42 20 38 54c-10-6-22-18-27-32-10 16-30 26-49 32z"/>',
  ],
  waves: [
    '<path d="M52 154c-8-10 0-18-2-28-6-10 2-18 2-28 0-38 20-60 48-60s48 22 48 60c0 10 8 18 2 28-2 10 6 18-2 28-16 12-80 12-96 0z"/>',
    '<path d="M62 102c-5-36 10-57 38-57s43 21 38 57c-4-18-14-28-30-34-12 10-40 10-46 34z"/>',
  ],
  bob: [
    '<path d="M56 132c-10-60 8-94 44-94s54 34 44 94c-12 6-76 6-88 0z"/>',
    '<path d="M61 96c-2-32 12-50 39-50s41 18 39 50c-8-4-12-10-13-16-17 4-35 4-52 0-1 6-5 12-13 16z"/>',
  ],
  bun: [
    '<circle cx="100" cy="36" r="18"/>',
    '<path d="M62 100c-6-38 10-57 38-57s44 19 38 57c-4-20-16-34-38-34s-34 14-38 34z"/>',
  ],
  ponytail: [
    '<path d="M126 56c28 2 34 34 26 66-2 12-10 20-20 20 6-20 2-50-12-70z"/>',
    '<path d="M62 100c-6-38 10-57 38-57s44 19 38 57c-3-16-8-26-18-32-18 6-50 2-58 32z"/>',
  ],
  scarf: [
    '<path d="M48 176c4-20 8-40 6-66-2-46 16-72 46-72s48 26 46 72c-2 26 2 46 6 66-20 14-84 14-104 0z"/>',
    '<path fill-rule="evenodd" d="M100 40c32 0 46 24 44 62 0 22-2 34 0 50-10 16-78 16-88 0 2-16 0-28 0-50-2-38 12-62 44-62zm0 22c-22 0-31 14-31 38 0 26 12 40 31 40s31-14 31-40c0-24-9-38-31-38z"/>',
  ],
} as const;

/**
 * The beard has no fill of its own and takes the hair colour from the group around it. The lenses
 * are centred on the eyes, at (86, 99) and (114, 99), so moving one means moving the other.
 */
const extras = {
  beard: '<path d="M65 104c2 30 14 44 35 44s33-14 35-44c-4 8-9 12-14 12-7-4-14-5-21-5s-14 1-21 5c-5 0-10-4-14-12z"/>',
  glasses:
    '<g fill="none" stroke="#35393D" stroke-width="3"><circle cx="86" cy="99" r="10"/><circle cx="114" cy="99" r="10"/><path d="M96 98q4-3 8 0"/></g>',
} as const;

/**
 * The position decides the meaning, and each part may be left out only from the end. To give an
 * extra, an entry must also give haircut, skin and hair.
 */
type Look = [
  haircut?: keyof typeof haircuts,
  skin?: keyof typeof skins,
  hair?: keyof typeof hairs,
  extra?: keyof typeof extras,
];

/** By given name. What is missing follows from the whole name, so that two coaches of one name differ. */
const looks: Record<string, Look> = {
  maya: ['long', 'pale', 'blond'],
  jonas: ['crop', 'dark', 'black', 'beard'],
  priya: ['waves', 'tan', 'black'],
  tomas: ['parted', 'pale', 'brown', 'beard'],
  amara: ['bun', 'dark', 'black'],
  elena: ['bob', 'fair', 'auburn'],
  noah: ['crop', 'fair', 'brown', 'glasses'],
  mei: ['bob', 'pale', 'black'],
  samuel: ['curls', 'tan', 'black', 'beard'],
  hanna: ['ponytail', 'pale', 'blond'],
  kofi: ['crop', 'dark', 'black'],
  ines: ['ponytail', 'tan', 'brown'],
  leo: ['curls', 'fair', 'brown'],
  sofia: ['waves', 'tan', 'brown'],
  arjun: ['parted', 'brown', 'black', 'glasses'],
  yara: ['waves', 'fair', 'black'],
  chloe: ['bun', 'pale', 'auburn'],
  daniel: ['parted', 'fair', 'black'],
  fatima: ['scarf', 'tan'],
  victor: ['balding', 'pale', 'grey', 'glasses'],
  greta: ['bob', 'pale', 'grey'],
  lucas: ['crop', 'brown', 'black', 'beard'],
  nadia: ['long', 'fair', 'brown'],
  theo: ['afro', 'brown', 'black'],

  grace: ['afro', 'dark', 'black'],
  omar: ['crop', 'tan', 'black', 'beard'],
  rubén: ['parted', 'tan', 'black'],
  ida: ['bun', 'pale', 'grey'],
  lena: ['long', 'fair', 'brown'],
  alma: ['waves'],
  bruno: ['crop'],
  carla: ['bun'],
  dario: ['curls'],
  esther: ['bob'],
  felix: ['parted'],
  hugo: ['crop'],
  irene: ['bob'],
  joel: ['curls'],
  kaya: ['ponytail'],
  linus: ['parted'],
  marta: ['long'],
  nils: ['crop'],
  olga: ['bun'],
  pablo: ['curls'],
  quinn: ['crop'],
  rosa: ['waves'],
  simon: ['balding'],
  tilda: ['ponytail'],
};

/**
 * A Map finds only the listed names. Indexing the plain object with a name such as `constructor`
 * would return an inherited member instead of undefined.
 */
const looksByName = new Map(Object.entries(looks));

/**
 * Returns the item type of the list, so that a choice among literal names can serve directly as a
 * key of the tables above.
 */
type Choose = <Item>(list: readonly [Item, ...Item[]], purpose: string) => Item;

/** The content of an SVG of 200 × 200. `choose` picks an item that follows from the person's name. */
export function portrait(name: string, choose: Choose): string {
  // Only the part before the first hyphen counts, in lower case: `Maya-b` finds `maya`. Accents
  // matter, so `ruben` does not find `rubén` and gets a chosen look.
  const given = name.toLowerCase().split('-')[0] ?? '';
  // A default runs only when its part is missing. `alma` fixes the waves and leaves skin and hair
  // to `choose`; an unlisted name leaves the haircut too, between crop and bob. Extras come from
  // the table alone.
  const [haircut = choose(['crop', 'bob'] as const, 'haircut'), skinName, hairName, extra] =
    looksByName.get(given) ?? [];
  const skin = skins[skinName ?? choose(['pale', 'fair', 'tan', 'brown', 'dark'] as const, 'skin')];
  const shirt = choose(shirts, 'shirt');
  // A scarf is drawn through the hair layers, so it takes the colour of the shirt, which therefore
  // has to be chosen first. Grey is not among the choices here and appears only where a look names
  // it.
  const hair =
    haircut === 'scarf' ? shirt : hairs[hairName ?? choose(['black', 'brown', 'auburn', 'blond'] as const, 'hair')];
  const [behind, front] = haircuts[haircut];
  // Later shapes cover earlier ones, so the order matters. The back hair comes before shoulders,
  // neck and face, and the front hair comes last to overlap the forehead. The beard precedes the
  // mouth, which turns white to stand out against it, and the glasses follow the eyes.
  return `<rect width="200" height="200" fill="${choose(backdrops, 'backdrop')}"/>
<g fill="${hair}">${behind}</g>
<path d="M24 200c4-34 34-48 76-48s72 14 76 48z" fill="${shirt}"/>
<path d="M84 128h32v26c-8 12-24 12-32 0z" fill="${skin}"/><path d="M84 136c10 9 22 9 32 0v-8H84z" opacity=".12"/>
<g fill="${skin}"><circle cx="63" cy="101" r="7"/><circle cx="137" cy="101" r="7"/><ellipse cx="100" cy="98" rx="37" ry="43"/></g>
${extra === 'beard' ? `<g fill="${hair}">${extras.beard}</g>` : ''}
<g fill="#2E2A2B"><circle cx="86" cy="99" r="3.6"/><circle cx="114" cy="99" r="3.6"/></g>
<path d="M90 119q10 9 20 0" fill="none" stroke="${extra === 'beard' ? '#fff' : '#2E2A2B'}" stroke-width="3" stroke-linecap="round"/>
${extra === 'glasses' ? extras.glasses : ''}
<g fill="${hair}">${front}</g>`;
}
