import { buildKit, buildWeb } from '../scripts/build';
import { launchBrowser } from './browser';

/** Builds what the tests open, unless it is current, and unpacks the browser once for all workers. */
export default async function prepare() {
  const browser = await launchBrowser();
  await Promise.all([buildWeb(), buildKit(), browser.close()]);
}
