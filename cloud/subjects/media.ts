import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { animatedEmoji } from '@/core/config/animatedEmoji';
import { bell } from '../bell';
import { type Call, entryOf, open, Refusal, Reply, type Route, signedIn } from '../routes';
import { bundledFile, ranged, staticFile } from './files';

const emojis = Object.entries(animatedEmoji);

function emojiPicture(name: string | undefined): Reply {
  if (!name) throw new Refusal(404, 'NotFound');
  return new Reply(200, bundledFile(`emoji/${name}.webp`), {
    'Content-Type': 'image/webp',
    'Cache-Control': 'private, max-age=31536000',
  });
}

/** The image URL of an animated reaction. Unicode emoji have none. */
export function reactionPicture(origin: string, type: string): string | undefined {
  const emoji = Object.values(animatedEmoji).find((each) => each.type === type);
  return emoji && `${origin}/v1/ovra/updates/image/${emoji.dev}`;
}

const films: Record<string, string> = { 'walk.mp4': 'video/mp4', 'walk.jpg': 'image/jpeg' };

function film({ params: { name = '' }, headers }: Call): Reply {
  const type = entryOf(films, name);
  return ranged(bundledFile(`videos/${name}`), headers.range, { 'Content-Type': type, ...staticFile });
}

const fontRanges = { latin: 'U+0-FF, U+2000-206F, U+20AC', 'latin-ext': 'U+100-24F, U+1E00-1EFF' };

/** Serves the app's font as data: a page with an origin of its own, such as the chat's, may not load a font file. */
function fontStyles(): Reply {
  const styles = Object.entries(fontRanges).map(([name, range]) => {
    const file = require.resolve(`@fontsource-variable/roboto/files/roboto-${name}-wght-normal.woff2`);
    const source = `url(data:font/woff2;base64,${readFileSync(file, 'base64')})`;
    return `@font-face { font-family: Roboto; font-weight: 100 900; src: ${source}; unicode-range: ${range} }`;
  });
  return new Reply(200, styles.join('\n'), { 'Content-Type': 'text/css', ...staticFile });
}

/** Serves a few soft strokes of a bell for every meditation. */
function meditation({ headers }: Call): Reply {
  return ranged(bell(), headers.range, { 'Content-Type': 'audio/wav', ...staticFile });
}

/** Serves the app's own illustration of a practice, such as yoga. */
function practicePicture({ params: { name = '' } }: Call): Reply {
  const path = join(__dirname, '../../assets/images/tiles/pillarGraphics', `${name}@3x.png`);
  if (!/^\w+$/.test(name) || !existsSync(path)) throw new Refusal(404, 'NotFound');
  return new Reply(200, readFileSync(path), { 'Content-Type': 'image/png', ...staticFile });
}

export const routes: Route[] = [
  signedIn('GET /v1/ovra/updates/image/:id', ({ params }) =>
    emojiPicture(emojis.find(([, { dev, prod }]) => dev === params.id || prod === params.id)?.[0]),
  ),
  open('GET /pictures/emoji/:name', ({ params }) => emojiPicture(emojis.find(([name]) => name === params.name)?.[0])),
  open('GET /pictures/practices/:name', practicePicture),
  open('GET /videos/:name', film),
  open('GET /fonts.css', fontStyles),
  open('GET /meditations/:name', meditation),
];
