/*
 * Draws people, landscapes and icons as SVG on request, without storing anything. For people and
 * landscapes, `choice` hashes the name together with a purpose, so the same name gives the same
 * picture each time while its separate features vary independently. Icons are looked up by name
 * instead. Changing a purpose string, or the length or order of a list, changes pictures that
 * names already have.
 */
import { portrait } from './portraits';
import { entryOf, open, Reply, type Route } from './routes';
import { staticFile } from './subjects/files';

/** A deterministic number in [0, limit) for a name and a purpose. */
function choice(name: string, purpose: string, limit: number): number {
  let hash = 2166136261;
  // `Math.imul` keeps the low 32 bits of the product. A plain `*` would exceed what a number holds
  // exactly and lose those bits.
  for (const character of `${purpose} ${name}`) hash = Math.imul(hash ^ character.charCodeAt(0), 16777619);
  // The hash may be negative here. The unsigned shift turns it into a number from 0 to 2^24 - 1,
  // so the remainder can't be a negative index.
  return (hash >>> 8) % limit;
}

/**
 * The tuple type rules out an empty list, for which the remainder would be NaN. The index is in
 * range, so the fallback mainly satisfies the type checker.
 */
const pick = <Item>(list: readonly [Item, ...Item[]], name: string, purpose: string): Item =>
  list[choice(name, purpose, list.length)] ?? list[0];

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/**
 * Binds the name, so that `portrait` only has to give a list and a purpose for each choice.
 */
const person = (name: string) =>
  svg(
    200,
    200,
    portrait(name, (list, purpose) => pick(list, name, purpose)),
  );

/** Sky, sun and three ranges of hills, from back to front. */
const landscapes: readonly [readonly string[], ...(readonly string[])[]] = [
  ['#BDE8F7', '#FDF3DC', '#FFC247', '#8FD3C1', '#4CB08C', '#1F7A63'],
  ['#FFD9B8', '#FFF1E0', '#FF7A59', '#F2A65A', '#C8643F', '#7C3B3F'],
  ['#C9D6FF', '#F3ECFF', '#FFFFFF', '#9DA7E8', '#6C7BD0', '#39458F'],
  ['#A7E3F5', '#EAFBFF', '#FFE08A', '#5CC7DE', '#2394B8', '#0F5F86'],
  ['#E6F5C9', '#FBFFF0', '#FFD447', '#B5D86A', '#7DB043', '#47782B'],
];

function scene(name: string): string {
  const [sky, horizon, sun, ...hills] = pick(landscapes, name, 'palette');
  const range = (color: string, index: number) => {
    // The three ranges start at heights 200, 258 and 316. Each is painted over the one before, so
    // the nearest hills come last.
    const top = 200 + index * 58;
    // Each shift lies between -45 and 44. The index is part of the purpose, or the three ranges
    // would have the same outline.
    const [left, right] = [choice(name, `left ${index}`, 90) - 45, choice(name, `right ${index}`, 90) - 45];
    // `S` mirrors the previous control point, so the two curves meet at x = 360 without a kink.
    // With index 2 and both shifts 0, the line runs from 316 through 306 to 316, and `V400H0z`
    // fills everything below it.
    return `<path d="M0 ${top + left / 3}C130 ${top - 70 + left} 220 ${top + 60 + right} 360 ${top - 10}S560 ${top - 50 - right} 640 ${top + right / 3}V400H0z" fill="${color}"/>`;
  };
  // From 120 to 519, so the halo of radius 66 stays within the width of 640.
  const x = 120 + choice(name, 'sun', 400);
  return svg(
    640,
    400,
    `<defs><linearGradient id="s" x2="0" y2="1"><stop stop-color="${sky}"/><stop offset="1" stop-color="${horizon}"/></linearGradient></defs>
<rect width="640" height="400" fill="url(#s)"/><circle cx="${x}" cy="112" r="66" fill="${sun}" opacity=".25"/><circle cx="${x}" cy="112" r="44" fill="${sun}"/>
${hills.map(range).join('\n')}`,
  );
}

const purple = '#B75BFF';
const blue = '#30D4FF';
const teal = '#2FB6B1';

const line = (path: string, color = '#35393D') =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`;
const area = (path: string, color: string, opacity = 1) => `<path d="${path}" fill="${color}" opacity="${opacity}"/>`;

/** The home screen's rows: lines like those of the app's own icons, and the brand's colours. */
const icons: Record<string, string[]> = {
  chart: [
    area('M7 17v-3.5a1 1 0 0 1 1-1h1a1 1 0 0 1 1 1V17a1 1 0 0 1-1 1H8a1 1 0 0 1-1-1z', blue),
    area('M11.7 17V9.5a1 1 0 0 1 1-1h1a1 1 0 0 1 1 1V17a1 1 0 0 1-1 1h-1a1 1 0 0 1-1-1z', teal),
    area('M16.4 17V5.5a1 1 0 0 1 1-1h1a1 1 0 0 1 1 1V17a1 1 0 0 1-1 1h-1a1 1 0 0 1-1-1z', purple),
    line('M3.5 4v15.5a1 1 0 0 0 1 1h16'),
  ],
  clinic: [
    area('M5.5 10 12 4.5l6.5 5.5v9a1 1 0 0 1-1 1h-11a1 1 0 0 1-1-1z', blue, 0.35),
    line('M3 11.5 12 4l9 7.5M5.5 10v9a1 1 0 0 0 1 1h11a1 1 0 0 0 1-1v-9'),
    line('M12 11v5.5M9.25 13.75h5.5', purple),
  ],
  map: [
    area('M3 6.5 9 4v13.5L3 20zM15 6.5 21 4v13.5L15 20z', teal, 0.4),
    line('M3 6.5 9 4l6 2.5L21 4v13.5L15 20l-6-2.5L3 20zM9 4v13.5M15 6.5V20'),
    area('M10.4 11.8a1.6 1.6 0 0 1 3.2 0 1.6 1.6 0 0 1-3.2 0z', purple),
  ],
  walkers: [
    area('M3 16V7.5c1.5 1.3 3.4 1.2 4.6-.5l1-1.5 5 5.6c.6.7 1.4 1.1 2.3 1.2l2.4.3c1.6.2 2.7 1.4 2.7 3v.4z', blue, 0.35),
    area('M3 16h18v2a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z', purple),
    line(
      'M3 7.5c1.5 1.3 3.4 1.2 4.6-.5l1-1.5 5 5.6c.6.7 1.4 1.1 2.3 1.2l2.4.3c1.6.2 2.7 1.4 2.7 3V18a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2zM3 16h18M10.2 12l2.2-1.8',
    ),
  ],
  habits: [
    area('M4.5 12.5a7.5 7.5 0 0 1 15 0 7.5 7.5 0 0 1-15 0z', purple, 0.25),
    line('M20 12.5a8 8 0 1 1-2.5-5.8L20 9M20 4v5h-5'),
    line('m8.5 13.2 2.2 2.2 3.8-3.9', purple),
  ],
  plants: [
    area('M12 9.5c0-3.7 2.2-6 6.5-6 0 4.1-2.4 6-6.5 6zM12 10c0-2.8-1.8-4.5-5.5-4.5C6.5 8.5 8.5 10 12 10z', teal),
    area('M4 13h16c0 4.5-3.2 7.5-8 7.5S4 17.5 4 13z', blue, 0.35),
    line('M3.5 13h17c0 4.7-3.5 7.5-8.5 7.5S3.5 17.7 3.5 13zM12 13V9.5'),
  ],
  sleep: [
    area('M20 14.5A8.5 8.5 0 1 1 9.5 4 6.8 6.8 0 0 0 20 14.5z', blue, 0.35),
    line('M20 14.5A8.5 8.5 0 1 1 9.5 4 6.8 6.8 0 0 0 20 14.5z'),
    line('M17 4v4M15 6h4', purple),
  ],
};

/**
 * The parts are painted in their listed order, so a line that follows an area lies on top of it.
 */
const icon = (name: string) => svg(24, 24, entryOf(icons, name).join(''));

/** The images are generated from the name, so that the seeds need no image files. */
export const routes: Route[] = Object.entries({ people: person, scenes: scene, icons: icon }).map(([kind, render]) =>
  open(
    `GET /pictures/${kind}/:name`,
    ({ params }) =>
      new Reply(200, render(params.name ?? ''), {
        'Content-Type': 'image/svg+xml',
        ...staticFile,
      }),
  ),
);
