// Generates all of the app's images and its icon font from the vector sources in art/ and glyphs.ts:
// node --import tsx tools/images/build.ts [file name prefix ...]
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { losslessCompressPng } from '@napi-rs/image';
import type { Browser, Page } from 'playwright-core';
import { launchBrowser } from '../../e2e/browser.ts';
import { art } from './art';
import { appIcons, headerLogo } from './art/marks';
import { brandBackground } from './art/scenes';
import { buildIconFont } from './font';
import { icons } from './icons';

const index = 'assets/images';
const brand = 'src/branding/doderaz-outcomes/logos';

const pictures = {
  ...Object.fromEntries(Object.entries({ ...icons, ...art }).map(([file, source]) => [`${index}/${file}`, source])),
  [`${brand}/header-logo/header-logo`]: headerLogo,
  [`${brand}/background-image/background-image`]: brandBackground,
};

/** Rasterises in a canvas, because screenshots of the same SVG sometimes differ. */
async function drawn(page: Page, source: string, density: number) {
  const address = await page.evaluate(
    async ([address, density]) => {
      const picture = new Image();
      picture.src = address;
      await picture.decode();
      const canvas = document.createElement('canvas');
      canvas.width = picture.width * density;
      canvas.height = picture.height * density;
      canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
      return canvas.toDataURL();
    },
    [`data:image/svg+xml,${encodeURIComponent(source)}`, density] as const,
  );
  const bitmap = Buffer.from(address.slice(address.indexOf(',') + 1), 'base64');
  return losslessCompressPng(bitmap, { strip: true });
}

async function draw(browser: Browser, density: number, sources: Record<string, string>) {
  const page = await browser.newPage();
  const files = new Map<string, string>();
  for (const [file, source] of Object.entries(sources)) {
    const picture = await drawn(page, source, density);
    const content = picture.toString('base64');
    const twin = files.get(content);
    if (twin) throw new Error(`${file} and ${twin} are the same picture`);
    files.set(content, file);

    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(`${file}${density === 1 ? '' : `@${density}x`}.png`, picture);
    // Metro serves only one density on web.
    if (density === 3) writeFileSync(`${file}.web.png`, picture);
  }
  await page.close();
}

function removeOldPictures() {
  for (const file of readdirSync(index, { recursive: true }).map(String)) {
    const picture = `${index}/${file.replace(/(@\dx|\.web)?\.png$/, '')}`;
    if (file.endsWith('.png') && !(picture in pictures)) rmSync(`${index}/${file}`);
  }
}

async function build(wanted: string[]) {
  const chosen = (sources: Record<string, string>) =>
    Object.fromEntries(
      Object.entries(sources).filter(([file]) => !wanted.length || wanted.some((start) => file.startsWith(start))),
    );
  removeOldPictures();
  buildIconFont();
  const browser = await launchBrowser();
  await Promise.all([
    draw(browser, 1, chosen({ ...pictures, ...appIcons })),
    draw(browser, 2, chosen(pictures)),
    draw(browser, 3, chosen(pictures)),
  ]);
  await browser.close();
}

void build(process.argv.slice(2));
