import { expect, test } from './test';

test.use({ isSignedIn: true, component: 'screens' });

// The parts run side by side.
const parts = 3;

for (let part = 0; part < parts; part++)
  test(`every sample screen opens and leads back (${part + 1} of ${parts})`, async ({ phone }) => {
    await phone.see('/screens/marketplace/survey');
    const paths = phone.text().split('\n');
    const faults: string[] = [];
    for (const path of paths.filter((_, index) => index % parts === part)) {
      await phone.tap(path);
      await phone.loaded(path);
      const failures = phone.text().match(/^(Sorry about that!|Try Again)$/gm) ?? [];
      faults.push(...[...phone.takeProblems(), ...failures].map((fault) => `${path}: ${fault}`));
      // Clock and battery would be invisible otherwise. Only this screen is black at the top.
      const icons = path.endsWith('/partner-video') ? 'light-content' : 'dark-content';
      if (phone.device.statusBar !== icons) faults.push(`${path}: the status bar has ${phone.device.statusBar}`);
      phone.back();
      await phone.see(path);
    }
    expect(faults).toEqual([]);
  });
