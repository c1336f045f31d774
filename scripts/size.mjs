// npm run size: the files that a browser loads up to the sign-in screen, and how many bytes they are when compressed.
import { gzipSync } from 'node:zlib';
import { openApp, webFolder } from '../e2e/app.ts';
import { buildWeb } from './build.mjs';

/** Opens the sign-in screen, from the start page. Answers of the server's services are no files. */
export async function filesUpToSignIn(page) {
  await page.getByRole('link', { name: 'Sign In' }).click();
  await page.getByLabel('Password', { exact: true }).waitFor();
  const addresses = await page.evaluate(() =>
    performance
      .getEntries()
      .filter(({ initiatorType = 'fetch' }) => !['fetch', 'xmlhttprequest'].includes(initiatorType))
      .map(({ name }) => name),
  );
  const files = [...new Set(addresses)].map(async (address) => {
    const bytes = Buffer.from(await (await fetch(address)).arrayBuffer());
    return { path: new URL(address).pathname, size: gzipSync(bytes).length, text: bytes.toString() };
  });
  return (await Promise.all(files)).sort((a, b) => b.size - a.size);
}

async function main() {
  if (webFolder === 'dist/web') await buildWeb();
  const app = await openApp();
  const files = await filesUpToSignIn(app.page);
  await app.close();
  const total = files.reduce((sum, { size }) => sum + size, 0);
  for (const { path, size } of [...files, { path: 'in all', size: total }])
    console.log(`${(size / 1000).toFixed(1).padStart(6)} kB  ${path}`);
}

if (process.argv[1]?.endsWith('size.mjs'))
  main().catch((error) => {
    console.error(error);
    process.exit(1);
  });
