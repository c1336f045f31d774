// Draws pictures from their vector sources: node --import tsx tools/images/render.mts [folder …]
// x.svg becomes x.png, x@2x.png and x@3x.png beside it; with data-densities="1" in the source only the first.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { launchBrowser } from '../../e2e/browser.ts';

const folders = process.argv.length > 2 ? process.argv.slice(2) : ['assets', 'src/branding', 'common/images'];
const sources = folders.flatMap((folder) =>
  readdirSync(folder, { recursive: true })
    .map((file) => `${folder}/${file}`)
    .filter((file) => file.endsWith('.svg')),
);

const browser = await launchBrowser();
for (const source of sources) {
  const svg = readFileSync(source, 'utf8');
  const size = (name: string) => Number(svg.match(new RegExp(`<svg[^>]* ${name}="(\\d+)"`))?.[1]);
  const viewport = { width: size('width'), height: size('height') };
  for (const density of svg.includes('data-densities="1"') ? [1] : [1, 2, 3]) {
    const page = await browser.newPage({ viewport, deviceScaleFactor: density });
    await page.setContent(`<style>body{margin:0}svg{display:block}</style>${svg}`);
    const suffix = density === 1 ? '' : `@${density}x`;
    writeFileSync(source.replace(/\.svg$/, `${suffix}.png`), await page.screenshot({ omitBackground: true }));
    await page.close();
  }
}
await browser.close();
