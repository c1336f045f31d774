// Run by `npm run size`: prints how long the Android bundle works until a screen shows, compared with an app that only
// consists of React Native. The ratios hardly depend on the machine, so they hold for phones too.
import { setTimeout as wait } from 'node:timers/promises';
import type { View } from './native/renderer';
import { openPhone, type PhoneOptions } from './openPhone';

const [, , origin = '', session = '', emptyApp] = process.argv;

type Start = { title: string; text: string; options?: Partial<PhoneOptions> };

const starts: Start[] = [
  { title: 'an empty app', text: 'Hello', options: { bundle: emptyApp } },
  { title: 'the landing screen', text: 'Sign In' },
  { title: 'the trackers of a signed-in start', text: 'Water', options: { secrets: { session } } },
];

type ModuleFactory = (...args: unknown[]) => void;
type Define = (factory: ModuleFactory, ...rest: unknown[]) => void;

/** Counts the modules that a bundle runs. Metro's runtime installs `__d`, by which the bundle then defines them. */
function countModules(global: object) {
  let count = 0;
  let define: Define;
  const defineCounted: Define = (factory, ...rest) =>
    define(
      (...args) => {
        count += 1;
        factory(...args);
      },
      ...rest,
    );
  Object.defineProperty(global, '__d', { get: () => defineCounted, set: (original: Define) => (define = original) });
  return () => count;
}

const isShown = (text: string, views: View[]): boolean =>
  views.some(({ props, children }) => props.text === text || isShown(text, children));

/** In milliseconds. Unlike the clock, it stands still while the app waits for the server. */
function processorTime() {
  const { user, system } = process.cpuUsage();
  return (user + system) / 1000;
}

async function measure({ text, options }: Start) {
  const phone = openPhone({ origin, locale: 'en-US', ...options });
  const modules = countModules(phone.engine.global);
  globalThis.gc?.();
  let excluded = processorTime();
  phone.start();
  for (let isDone = false; !isDone; ) {
    await wait(5);
    const paused = processorTime();
    isDone = isShown(text, phone.renderer.views());
    excluded += processorTime() - paused;
  }
  const time = processorTime() - excluded;
  phone.engine.close();
  return { time, modules: modules() };
}

async function printStartTimes() {
  // Other processes can only slow a start down, and the first also compiles the bundle. So the fastest of several counts.
  const fastest = starts.map(() => ({ time: Number.POSITIVE_INFINITY, modules: 0 }));
  for (let round = 0; round < 8; round += 1)
    for (const [index, start] of starts.entries()) {
      const result = await measure(start);
      if (result.time < (fastest[index]?.time ?? 0)) fastest[index] = result;
    }
  const unit = fastest[0]?.time ?? 0;
  console.log('\nOn the phone, the time until a screen shows, as a multiple of that of an empty app:');
  for (const [index, { time, modules }] of fastest.entries())
    console.log(
      `${(time / unit).toFixed(1).padStart(10)}  ${starts[index]?.title} (${modules} modules, ${time.toFixed(0)} ms here)`,
    );
}

printStartTimes().then(
  () => process.exit(),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);
