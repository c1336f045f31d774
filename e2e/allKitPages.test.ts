import assert from 'node:assert/strict';
import { availableParallelism } from 'node:os';
import { test } from 'node:test';
import { findings } from './accessible.ts';
import { type Kit, openKit, openKitPage } from './kit.ts';

async function faultsOf(kit: Kit, name: string) {
  kit.problems.length = 0;
  const page = await openKitPage(kit, name);
  // The button that adds a comment shows "2 comments", but its label deliberately names the action.
  const found = await findings(page, 'main', { rules: { 'label-content-name-mismatch': { enabled: false } } });
  const unreachable = await page
    .locator('main :is([role=button], [role=link], [role=tab], [role=checkbox], [role=radio])')
    .evaluateAll((controls) =>
      controls
        .filter((control) => control instanceof HTMLElement && control.tabIndex < 0 && !control.ariaDisabled)
        .map((control) => `not reached by keyboard: ${control.outerHTML.slice(0, 200)}`),
    );
  return [...kit.problems, ...found, ...unreachable].map((fault) => `${name}: ${fault}`);
}

test('every component of the kit shows all its states, with a name and a role for each control', async (context) => {
  async function openTab() {
    const kit = await openKit();
    context.after(kit.close);
    return kit;
  }
  const tabCount = Math.min(4, Math.ceil(availableParallelism() / 2));
  const tabs = await Promise.all([openTab(), ...Array.from({ length: tabCount - 1 }, openTab)]);

  const [{ page, cloud }] = tabs;
  await page.goto(`${cloud.address}/kit`);
  await page.getByRole('listitem').first().waitFor();
  const names = await page.getByRole('listitem').getByRole('link').allInnerTexts();
  assert.ok(names.length > 60, `only ${names.length} pages`);

  const faults: string[] = [];
  // The tabs share one iterator, so each takes the next page that is left.
  const remaining = names.values();
  await Promise.all(
    tabs.map(async (tab) => {
      for (const name of remaining) faults.push(...(await faultsOf(tab, name)));
    }),
  );
  assert.deepEqual(faults, []);
});
