import { launchBrowser } from './browser';

/** Unpacks the browser once for all workers. */
export default async function prepare() {
  const browser = await launchBrowser();
  await browser.close();
}
