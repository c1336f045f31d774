import type { TestContext } from 'node:test';
import { eventually, openInTest, signIn } from './app.ts';

/** Opens the app, with shortcuts for signing one user after another in and out. */
export async function open(context: TestContext, options?: Parameters<typeof openInTest>[1]) {
  const app = await openInTest(context, options);
  const { page, cloud } = app;
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  return {
    ...app,
    button,
    landing: page.getByText('Invitation required for app access'),
    water: (amount: number) => button(new RegExp(`^Water: ${amount} of`)),
    plus: button('Increment tracker value'),
    goBack: () => page.getByRole('button', { name: 'Go Back' }).click(),
    received: (request: string) => eventually(() => cloud.requests(request).length, 1),
    returnToForeground: () => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange'))),
    async logOut() {
      await page.getByRole('tab', { name: /^Settings/ }).click();
      await button('Log Out').click();
    },
    async signInJonas() {
      await signIn(page, { username: 'jonas', password: cloud.password });
      await button(/^Water\s*Track It!/).waitFor();
    },
  };
}

export type App = Awaited<ReturnType<typeof open>>;
