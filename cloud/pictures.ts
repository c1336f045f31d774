import { entryOf, open, Reply, type Route } from './routes';
import { staticFile } from './subjects/files';

/** A deterministic number in [0, limit) for a name and a purpose. */
function choice(name: string, purpose: string, limit: number): number {
  let hash = 2166136261;
  for (const character of `${purpose} ${name}`) hash = Math.imul(hash ^ character.charCodeAt(0), 16777619);
  return (hash >>> 8) % limit;
}

const pick = <Item>(list: readonly [Item, ...Item[]], name: string, purpose: string): Item =>
  list[choice(name, purpose, list.length)] ?? list[0];

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

const skins = ['#F6D2B8', '#EBB48C', '#C98A5E', '#9A6240', '#6B412B'] as const;
const hairs = ['#2B211D', '#5B3A26', '#8C5A2E', '#C9924A', '#B9B3AE', '#3A2C4A'] as const;
const shirts = ['#FF6B6B', '#02BFF1', '#35C98B', '#FFC247', '#B75BFF', '#1C4B80'] as const;
const backdrops = ['#DDF3FB', '#FCE8DA', '#E3F6EA', '#F1E6FB', '#FFF3D4', '#E2E9F5'] as const;
const haircuts = [
  '<path d="M64 92c-2-40 16-56 36-56s38 16 36 56c-6-18-14-26-22-30-10 8-34 8-50 30z"/>',
  '<path d="M58 150c-8-70 6-116 42-116s50 46 42 116c-8 4-16 2-20-2 6-30 4-62-8-78-12 10-30 12-38 20-6 18-4 40 2 58-6 4-14 6-20 2z"/>',
  '<circle cx="100" cy="36" r="18"/><path d="M64 94c-4-36 14-52 36-52s40 16 36 52c-8-22-20-30-36-30s-28 8-36 30z"/>',
  '<path d="M60 100c-14-44 10-70 40-70s54 26 40 70c-4-10-8-16-12-20-20 4-40 0-54-8-6 8-10 16-14 28z"/>',
] as const;

function portrait(name: string): string {
  const skin = pick(skins, name, 'skin');
  return svg(
    200,
    200,
    `<rect width="200" height="200" fill="${pick(backdrops, name, 'backdrop')}"/>
<path d="M28 200c4-38 32-52 72-52s68 14 72 52z" fill="${pick(shirts, name, 'shirt')}"/>
<path d="M84 126h32v28c-8 12-24 12-32 0z" fill="${skin}"/><path d="M84 138c10 8 22 8 32 0v-8H84z" opacity=".12"/>
<ellipse cx="100" cy="96" rx="34" ry="40" fill="${skin}"/>
<g fill="${pick(hairs, name, 'hair')}">${pick(haircuts, name, 'haircut')}</g>`,
  );
}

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
    const top = 200 + index * 58;
    const [left, right] = [choice(name, `left ${index}`, 90) - 45, choice(name, `right ${index}`, 90) - 45];
    return `<path d="M0 ${top + left / 3}C130 ${top - 70 + left} 220 ${top + 60 + right} 360 ${top - 10}S560 ${top - 50 - right} 640 ${top + right / 3}V400H0z" fill="${color}"/>`;
  };
  const x = 120 + choice(name, 'sun', 400);
  return svg(
    640,
    400,
    `<defs><linearGradient id="s" x2="0" y2="1"><stop stop-color="${sky}"/><stop offset="1" stop-color="${horizon}"/></linearGradient></defs>
<rect width="640" height="400" fill="url(#s)"/><circle cx="${x}" cy="112" r="66" fill="${sun}" opacity=".25"/><circle cx="${x}" cy="112" r="44" fill="${sun}"/>
${hills.map(range).join('\n')}`,
  );
}

const iconPaths = {
  chart: 'M4 4v15a1 1 0 0 0 1 1h15M8 15l4-5 3 3 5-7',
  clinic: 'M4 10l8-6 8 6v9a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1zM12 10.5v6M9 13.5h6',
  map: 'M3 6.5 9 4l6 2.5L21 4v13.5L15 20l-6-2.5L3 20zM9 4v13.5M15 6.5V20',
};

/** In the style of the app's own tile icons. */
const icon = (name: string) =>
  svg(
    24,
    24,
    `<path d="${entryOf(iconPaths, name)}" fill="none" stroke="#262c32" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`,
  );

/** The images are generated from the name, so that the seeds need no image files. */
export const routes: Route[] = Object.entries({ people: portrait, scenes: scene, icons: icon }).map(([kind, render]) =>
  open(
    `GET /pictures/${kind}/:name`,
    ({ params }) =>
      new Reply(200, render(params.name ?? ''), {
        'Content-Type': 'image/svg+xml',
        ...staticFile,
      }),
  ),
);
