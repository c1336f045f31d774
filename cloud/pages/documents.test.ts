/*
 * Fetches the page of each article in a running server's data, and expects at least three
 * paragraphs in it.
 */
import { startCloud } from '../testing';

test('every article of the learning library has its text', async () => {
  const cloud = await startCloud();
  const articles = cloud.data.educationContent.where({ type: 'article' });
  const pages = await Promise.all(articles.map(async ({ url }) => (await fetch(cloud.origin + url)).text()));
  // Closed before the checks, so that a failing one doesn't leave the server running.
  await cloud.close();
  for (const page of pages) expect(page.match(/<p>/g)?.length).toBeGreaterThanOrEqual(3);
});
