// npm run screenshots: takes the README's screenshots from the web build and the demo data.
import { mkdirSync, writeFileSync } from 'node:fs';
import { Transformer } from '@napi-rs/image';
import { openApp, signIn } from '../e2e/app';
import { buildWeb } from './build';

const folder = 'assets/screenshots';

/**
 * Goes through the app in one session, so the order matters: each `back` returns to where the next
 * text or button is found.
 */
async function takeScreenshots() {
  await buildWeb();
  mkdirSync(folder, { recursive: true });
  const { page, cloud, close } = await openApp({ viewport: { width: 390, height: 780 } });
  const button = (name: RegExp) => page.getByRole('button', { name });
  const back = () => button(/^Go Back$/).click();

  async function save(name: string) {
    // Let images load and animations end.
    await page.waitForTimeout(1500);
    writeFileSync(`${folder}/${name}.webp`, await new Transformer(await page.screenshot()).webp(85));
  }

  try {
    await signIn(page, cloud);
    // A screenshot doesn't wait for content as a click does, so the first one needs this.
    await button(/^Water:/).waitFor();
    await save('home');
    await button(/^Water:/).click();
    await save('tracker');
    await back();
    await page.getByText('Learning Library').click();
    await save('learning');
    await back();
    await page.getByText('Walk with us').click();
    await save('circle');
    await back();
    // Coaching is two steps away. As the last screenshot, it needs no way back.
    await page.getByText('Eat more plants').click();
    await page.getByText('Get Coaching').click();
    await save('coaching');
  } finally {
    // Also runs when a step fails or times out, so that the app doesn't stay open.
    await close();
  }
}

takeScreenshots().catch((error) => {
  console.error(error);
  process.exit(1);
});
