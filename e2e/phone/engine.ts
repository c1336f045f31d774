import { readFileSync } from 'node:fs';
import { createContext, runInContext, Script } from 'node:vm';

/** Takes away what Node's engine has and the phone's lacks, so that such a call fails here too. */
const withoutModernFeatures = `
  for (const name of ['console', 'FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'WebAssembly'])
    delete globalThis[name];
  for (const name of ['DisplayNames', 'DurationFormat', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat',
    'Segmenter', 'supportedValuesOf'])
    delete Intl[name];
  delete Array.prototype.toSorted;
  delete Intl.DateTimeFormat.prototype.formatRange;
  delete Intl.DateTimeFormat.prototype.formatRangeToParts;
`;

/** Formats by the phone's language where the app names none. */
const withLocale = (locale: string) => `
  for (const name of ['Collator', 'DateTimeFormat', 'NumberFormat'])
    Intl[name] = new Proxy(Intl[name], {
      apply: (format, _, [locales = '${locale}', options]) => new format(locales, options),
      construct: (format, [locales = '${locale}', options]) => new format(locales, options),
    });
`;

const textEncoder = `
  class TextEncoder {
    encode(text = '') {
      return Uint8Array.from(unescape(encodeURIComponent(text)), (character) => character.charCodeAt(0));
    }
  }
  globalThis.TextEncoder = TextEncoder;
`;

const scripts = new Map<string, Script>();

/** Compiles a bundle once for all engines of this process. */
function compiled(file: string) {
  const script = scripts.get(file) ?? new Script(readFileSync(file, 'utf8'), { filename: file });
  scripts.set(file, script);
  return script;
}

const day = 86_400_000;

export type Engine = ReturnType<typeof createEngine>;

/** A JavaScript engine of its own, with the features of the phone's. */
export function createEngine(locale: string, onError: (error: unknown) => void) {
  // biome-ignore lint/suspicious/noExplicitAny: whatever a bundle and the native side install there
  const global: Record<string, any> = createContext({});
  const timers = new Set<NodeJS.Timeout>();
  /** The timers that were due in the background, where Android fires none, not even those without a delay. */
  const overdue = new Map<number, () => void>();
  /** Whether the app is in the background, or too busy for its timers. */
  let isPaused = false;
  /** What the native side has to hand over to a busy app. */
  let events: (() => void)[] | undefined;
  let isClosed = false;
  let skipped = 0;
  const { TZ } = process.env;

  /** Calls back from outside, where nothing in the bundle catches an exception. */
  function call<Args extends unknown[]>(callback: (...args: Args) => unknown, ...args: Args) {
    if (isClosed) return;
    try {
      callback(...args);
    } catch (error) {
      onError(error);
    }
  }
  type Start = typeof setTimeout | typeof setInterval;
  const timer =
    (start: Start) =>
    (callback: (...args: unknown[]) => void, delay = 0, ...args: unknown[]) => {
      const fire = () => (isPaused ? overdue.set(id, fire) : call(callback, ...args));
      const started = start(fire, delay);
      const id = Number(started);
      timers.add(started);
      return id;
    };
  function clearTimer(id: number) {
    clearTimeout(id);
    overdue.delete(id);
  }

  Object.assign(global, {
    atob,
    btoa,
    clearInterval: clearTimer,
    clearTimeout: clearTimer,
    setInterval: timer(setInterval),
    setTimeout: timer(setTimeout),
  });
  runInContext(withoutModernFeatures + withLocale(locale) + textEncoder, global);
  function pauseTimers() {
    isPaused = true;
  }
  function resumeTimers() {
    isPaused = false;
    for (const [id, fire] of overdue) setTimeout(() => overdue.delete(id) && fire());
  }
  /** Calls back from the native side, which also works while the app is in the background. */
  const later = <Args extends unknown[]>(callback: (...args: Args) => unknown, ...args: Args) =>
    void setTimeout(() => call(callback, ...args));

  return {
    global,
    /** What comes from outside has to be of the engine's own classes. */
    classes: runInContext('({ Error, Uint8Array })', global) as { Error: typeof Error; Uint8Array: typeof Uint8Array },
    call,
    later,
    /** Hands over an event. */
    send<Args extends unknown[]>(callback: (...args: Args) => unknown, ...args: Args) {
      if (events) events.push(() => call(callback, ...args));
      else later(callback, ...args);
    },
    isBusy: () => events !== undefined,
    /** Keeps the app busy for so long. It then gets all events in one go, with nothing rendered in between. */
    async whileBusy(actions: () => Promise<void>) {
      const waiting: (() => void)[] = [];
      events = waiting;
      pauseTimers();
      await actions();
      events = undefined;
      later(() => {
        for (const event of waiting) event();
      });
      resumeTimers();
    },
    now: () => performance.now() + skipped,
    /** Moves the engine's clock forward. */
    skip(milliseconds: number) {
      skipped += milliseconds;
    },
    pauseTimers,
    resumeTimers,
    /** Like the phone's engine, `Date` keeps the old time zone until it is asked for a distant date. */
    changeTimeZone(timeZone: string) {
      const { prototype }: DateConstructor = runInContext('Date', global);
      const { getTimezoneOffset } = prototype;
      prototype.getTimezoneOffset = function () {
        if (Math.abs(Date.now() - this.getTime()) > 30 * day) process.env.TZ = timeZone;
        return getTimezoneOffset.call(this);
      };
    },
    run: (file: string) => compiled(file).runInContext(global),
    close() {
      isClosed = true;
      for (const each of timers) clearTimeout(each);
      if (TZ === undefined) delete process.env.TZ;
      else process.env.TZ = TZ;
    },
  };
}
