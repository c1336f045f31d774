// Draws the pictures of common/images in three densities, and once more for browsers, from the vector files of art/ and the icons of the free set:
// node --import tsx tools/images/build.ts [start of a file name ...]
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { launchBrowser } from '../../e2e/browser.ts';
import { interfaceIcons } from './interfaceIcons.ts';

const art = join(__dirname, 'art');
const icons = 'node_modules/lucide-react-native/dist/esm/icons';

/** The set ships its shapes as modules of components: [tag, attributes] pairs. */
function iconSource(name: string) {
  const data = readFileSync(`${icons}/${name}.mjs`, 'utf8').match(/__iconData = ({.*?\n})/s)?.[1];
  if (!data) throw new Error(`No shapes in the icon ${name}`);
  const shapes: [string, Record<string, string>][] = new Function(`return (${data}).node`)();
  const drawn = shapes.map(([tag, { key, ...attributes }]) => {
    const all = Object.entries(attributes).map(([attribute, value]) => `${attribute}="${value}"`);
    return `<${tag} ${all.join(' ')}/>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24" fill="none" stroke="#35393D" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${drawn.join('')}</svg>`;
}

const sources = new Map<string, string>();
for (const [folder, files] of Object.entries(interfaceIcons))
  for (const [file, icon] of Object.entries(files)) sources.set(`${folder}/${file}`, iconSource(icon));
// A drawing of our own takes the place of an icon.
for (const file of readdirSync(art, { recursive: true }).map(String))
  if (file.endsWith('.svg')) sources.set(file.slice(0, -'.svg'.length), readFileSync(join(art, file), 'utf8'));

async function build(wanted: string[]) {
  const browser = await launchBrowser();
  for (const density of [1, 2, 3]) {
    const page = await browser.newPage({ deviceScaleFactor: density });
    for (const [file, source] of sources) {
      if (wanted.length && !wanted.some((start) => file.startsWith(start))) continue;
      const path = `common/images/${file}${density === 1 ? '' : `@${density}x`}.png`;
      mkdirSync(dirname(path), { recursive: true });
      await page.setContent(`<body style="margin:0">${source.replace('<svg', '<svg style="display:block"')}`);
      const picture = await page.locator('svg').first().screenshot({ path, omitBackground: true });
      if (density === 3) writeFileSync(`common/images/${file}.web.png`, picture);
    }
    await page.close();
  }
  await browser.close();
}

void build(process.argv.slice(2));
