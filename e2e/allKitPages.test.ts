/*
 * Opens every page of the component kit in a development build and collects accessibility
 * violations, problems reported by the test fixture and controls that the keyboard can't reach.
 * The pages are divided among several tests by their position in the list.
 */
import { findings } from './accessible';
import { signIn } from './app';
import { developmentBuild, openKitPage } from './kit';
import { expect, test } from './test';

test.use({ web: developmentBuild });

// The parts run side by side.
const parts = 4;

for (let part = 0; part < parts; part++)
  test(`every component of the kit shows all its states, with a name and a role for each control (${part + 1} of ${parts})`, async ({
    page,
    cloud,
    problems,
  }) => {
    // Some images need a token.
    await signIn(page, cloud);
    // Signing in must be complete before the next navigation, which could otherwise interrupt it.
    await expect(page.getByRole('tab').first()).toBeVisible();
    await page.goto('/kit');
    await expect(page.getByRole('listitem').first()).toBeVisible();
    const names = await page.getByRole('listitem').getByRole('link').allInnerTexts();
    // An empty or half-loaded list would let the test pass without checking much.
    expect(names.length).toBeGreaterThan(60);

    const faults: string[] = [];
    // With four parts, the first takes pages 0, 4, 8 and so on, so each page is checked exactly
    // once.
    for (const name of names.filter((_, index) => index % parts === part)) {
      await openKitPage(page, name);
      // The button that adds a comment shows "2 comments", but its label deliberately names the action.
      const found = await findings(page, 'main', { rules: { 'label-content-name-mismatch': { enabled: false } } });
      const unreachable = await page
        .locator('main :is([role=button], [role=link], [role=tab], [role=checkbox], [role=radio])')
        .evaluateAll((controls) =>
          controls
            .filter((control) => control instanceof HTMLElement && control.tabIndex < 0 && !control.ariaDisabled)
            .map((control) => `not reached by keyboard: ${control.outerHTML.slice(0, 200)}`),
        );
      // `splice(0)` empties the shared list, so a problem is reported under one page and not
      // repeated for the next.
      faults.push(...[...problems.splice(0), ...found, ...unreachable].map((fault) => `${name}: ${fault}`));
    }
    expect(faults).toEqual([]);
  });
