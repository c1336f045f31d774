import type { Locator, Page } from '@playwright/test';
import { settled, signIn } from './app';
import { expect, test } from './test';

/**
 * Marks the controls on the screen, one for each name and three for each kind, and returns the names. Tabs come last,
 * because they hide others.
 */
const markControls = (page: Page) =>
  page.evaluate(() => {
    const names = new Set(['Go Back', 'Log Out']);
    // The rows of a list have the same classes.
    const kinds: Record<string, number> = {};
    const controls = ['button', 'link', 'switch', 'tab'].flatMap((role) => [
      ...document.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-selected=true], [aria-disabled=true])`),
    ]);
    return controls.flatMap((control) => {
      const name = control.ariaLabel ?? control.textContent;
      if (names.has(name) || control.closest('[inert]') || !control.checkVisibility({ visibilityProperty: true }))
        return [];
      const count = (kinds[control.className] ?? 0) + 1;
      if (count > 3) return [];
      kinds[control.className] = count;
      names.add(name);
      control.dataset.control = name;
      return name;
    });
  });

/** Clicks the control, and resolves with whether more than the looks of the page changes, or another page opens. */
async function hasEffect(page: Page, control: Locator) {
  await page.evaluate(() => {
    const root = document.documentElement;
    delete root.dataset.changed;
    const attributeFilter = ['aria-checked', 'aria-expanded', 'aria-pressed', 'aria-selected', 'open', 'value'];
    const observer = new MutationObserver(() => {
      observer.disconnect();
      root.dataset.changed = 'true';
    });
    observer.observe(document, { subtree: true, childList: true, characterData: true, attributeFilter });
  });
  const timeout = 20_000;
  const effects = [page.waitForEvent('popup', { timeout }), page.waitForSelector('[data-changed]', { timeout })];
  const effect = Promise.any(effects).then(
    () => true,
    () => false,
  );
  await control.click();
  return effect;
}

/** Whether nothing covers the control, or soon nothing will, because a screen or dialog is closing. */
const isUncovered = (control: Locator) =>
  control.evaluateAll(async ([element]) => {
    for (let frames = 0; frames < 30; frames += 1) {
      element?.scrollIntoView({ block: 'center' });
      const { x = 0, y = 0, width = 0, height = 0 } = element?.getBoundingClientRect() ?? {};
      if (!element || element.contains(document.elementFromPoint(x + width / 2, y + height / 2))) return true;
      await new Promise(requestAnimationFrame);
    }
    return false;
  });

/** Goes back to the screen that has the control, or closes what covers it. */
async function returnTo(page: Page, control: Locator) {
  for (let steps = 0; steps < 3; steps += 1) {
    if (await isUncovered(control)) return;
    const confirm = page.getByRole('button', { name: 'OK', exact: true });
    await ((await confirm.isVisible()) ? confirm.click() : page.goBack());
  }
}

// Where the browser can't share, an invitation is copied.
test.use({ permissions: ['clipboard-write'] });

for (const [name, path] of Object.entries({
  'the home screen': [],
  'a circle': ['Everyday Habits'],
  'the settings': ['Settings'],
}))
  test(`every control of ${name} does something`, async ({ page, cloud }) => {
    await signIn(page, cloud);
    await expect(page.getByText('My Trackers')).toBeVisible();
    for (const text of path) await page.getByText(text, { exact: true }).click();
    await settled(page);
    const dead: string[] = [];
    for (const control of await markControls(page)) {
      const target = page.locator(`[data-control=${JSON.stringify(control)}]`);
      // A reaction that has been taken back is gone.
      if (!(await target.count())) continue;
      if (await hasEffect(page, target)) {
        await settled(page);
        await returnTo(page, target);
      } else dead.push(control);
    }
    expect(dead).toEqual([]);
  });
