/*
 * Opens the screens linked from /screens one after another and collects what goes wrong, so that a
 * run names the faults of a whole part instead of stopping at the first.
 */
import { signIn } from './app';
import { developmentBuild } from './kit';
import { expect, test } from './test';

test.use({ web: developmentBuild });

// The parts run side by side.
const parts = 4;

for (let part = 0; part < parts; part++)
  test(`every screen that /screens lists opens with its sample parameters (${part + 1} of ${parts})`, async ({
    page,
    cloud,
    problems,
  }) => {
    await signIn(page, cloud);
    await expect(page.getByRole('tab').first()).toBeVisible();
    const list = page.getByRole('heading', { name: 'All screens' });
    await page.goto('/screens');
    await expect(list).toBeVisible();
    const paths = await page
      .locator('main a')
      .evaluateAll((links) => links.map((link) => link.getAttribute('href') ?? ''));
    // Guards against an empty list, with which the loop would find no faults.
    expect(paths).toContain('/screens/marketplace/survey');

    const faults: string[] = [];
    // The second test, part 1, takes the links 1, 5, 9 and so on.
    for (const path of paths.filter((_, index) => index % parts === part)) {
      await page.goto(path);
      await expect(page.getByText('All screens')).toBeAttached();
      await expect(list).toBeHidden();
      await expect(page.getByRole('progressbar').first()).toBeHidden();
      // Reading these texts does not wait, so the spinner has to be gone first.
      const failures = await page.getByText(/^(Sorry about that!|Try Again)$/).allInnerTexts();
      if (await list.isVisible()) failures.push('it has closed itself');
      faults.push(...[...problems.splice(0), ...failures].map((fault) => `${path}: ${fault}`));
    }
    expect(faults).toEqual([]);
  });
