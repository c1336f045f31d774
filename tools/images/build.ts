// Generates all of the app's images from the vector sources in art/:
// node --import tsx tools/images/build.ts [file name prefix ...]
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { losslessCompressPng } from '@napi-rs/image';
import type { Page } from '@playwright/test';
import { launchBrowser } from '../../e2e/browser';
import { art } from './art';
import { appIcons, headerLogo } from './art/marks';
import { brandBackground } from './art/scenes';
import { icons } from './icons';

const index = 'assets/images';
const brand = 'app/branding/doderaz-outcomes/logos';

/** Sources by file. Metro reads an image's density from its name, and every platform scales it down. */
const pictures: Record<string, string> = {
  ...Object.fromEntries(Object.entries({ ...icons, ...art }).map(([file, source]) => [`${index}/${file}@3x`, source])),
  [`${brand}/header-logo/header-logo@3x`]: headerLogo,
  [`${brand}/background-image/background-image@3x`]: brandBackground,
  ...appIcons,
};

/** Renders the SVG in a canvas, because screenshots of the same SVG sometimes differ. */
async function toPng(page: Page, source: string, density: number) {
  const dataUrl = await page.evaluate(
    async ([url, density]) => {
      const picture = new Image();
      picture.src = url;
      await picture.decode();
      const canvas = document.createElement('canvas');
      canvas.width = picture.width * density;
      canvas.height = picture.height * density;
      canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
      return canvas.toDataURL();
    },
    [`data:image/svg+xml,${encodeURIComponent(source)}`, density] as const,
  );
  const bitmap = Buffer.from(dataUrl.slice(dataUrl.indexOf(',') + 1), 'base64');
  return losslessCompressPng(bitmap, { strip: true });
}

function removeOldPictures() {
  for (const file of readdirSync(index, { recursive: true }).map(String))
    if (file.endsWith('.png') && !(`${index}/${file.slice(0, -4)}` in pictures)) rmSync(`${index}/${file}`);
}

async function build(wanted: string[]) {
  removeOldPictures();
  const browser = await launchBrowser();
  const page = await browser.newPage();
  const files = new Map<string, string>();
  for (const [file, source] of Object.entries(pictures)) {
    if (wanted.length && !wanted.some((start) => file.startsWith(start))) continue;
    const picture = await toPng(page, source, file.endsWith('@3x') ? 3 : 1);
    const content = picture.toString('base64');
    const twin = files.get(content);
    if (twin) throw new Error(`${file} and ${twin} are the same picture`);
    files.set(content, file);

    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(`${file}.png`, picture);
  }
  await browser.close();
}

void build(process.argv.slice(2));
