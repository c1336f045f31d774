import { setImmediate } from 'node:timers/promises';
import axios, { type AxiosAdapter } from 'axios';
import { startOfDay } from 'date-fns/startOfDay';
import { getDayISOString } from '@/core/format';
import { authSignIn, authSignOut, store } from '@/core/store';
import { goToBackground, isInBackground, returnToForeground } from '@/platform/device/appState.fake';
import { travelTo } from '@/testing/travelTo';
import { isSameAmount } from '../model/dayChanges';
import { metricKey } from '../model/types';
import { sumOf } from '../model/units';
import { trackerOf, valuesContext } from '../testing/trackers';
import { dayEditorOf } from './dayEditor';
import { createTrackTileService } from './trackTileService';

// More days take `DAYS=5000 npm test -- randomDays`.
const numberOfDays = Number(process.env.DAYS ?? 1000);

type Outcome = 'stored' | 'refused' | 'lost';
/** What happens to a request, and how many milliseconds it and its response take. */
type Network = [outcome: Outcome, request: number, response: number];

type Step =
  | ['tap a pillar' | 'leave the app' | 'return' | 'leave the app and return' | 'close the screen']
  | ['the system ends the app']
  | ['change the total by' | 'wait' | 'another device adds', number]
  /** All of them have the same date at noon in UTC. */
  | ['fly to', 'America/Los_Angeles' | 'UTC' | 'Asia/Tokyo']
  /** Of all writes or reads that have no such step, each is handled at once. */
  | ['a write is' | 'a read is', Network];

function randomDay(seed: number): Step[] {
  // The generator called Mulberry32.
  let state = seed;
  const random = (below: number) => {
    state = (state + 0x6d2b79f5) | 0;
    let bits = Math.imul(state ^ (state >>> 15), 1 | state);
    bits ^= bits + Math.imul(bits ^ (bits >>> 7), 61 | bits);
    return ((bits ^ (bits >>> 14)) >>> 0) % below;
  };
  // On every third day nothing fails or decreases, and the system ends the app as soon as the user leaves it.
  const isCalm = seed % 3 === 0;
  const one = <Item>(...items: [Item, ...Item[]]) => items[random(items.length)] ?? items[0];
  const network = (): Network => {
    const outcome = isCalm ? 'stored' : one('stored', 'refused', 'lost');
    return [outcome, one(0, 100, 500, 3000), one(0, 100, 500, 3000)];
  };
  const step = () =>
    one<() => Step>(
      () => [one('tap a pillar', 'close the screen')],
      () => ['change the total by', isCalm ? 1 : one(1, 1, 1, -1, -3)],
      () => ['change the total by', 1],
      () => ['a write is', network()],
      () => ['a write is', network()],
      () => ['a read is', network()],
      () => ['a read is', network()],
      () => [one('leave the app', 'return')],
      () => ['leave the app and return'],
      () => ['fly to', one('America/Los_Angeles', 'UTC', 'Asia/Tokyo')],
      () => ['wait', one(100, 400, 800, 1000, 4000)],
      () => ['another device adds', 10],
    )();
  const steps = Array.from({ length: 5 + random(20) }, step);
  return isCalm ? [...steps, ['the system ends the app']] : steps;
}

/** Fails so rarely that random days don't find it: the day counts as current while one read and one write are in flight. */
const rareDay: Step[] = [
  ['a read is', ['stored', 0, 500]],
  ['leave the app and return'],
  ['a read is', ['stored', 0, 3000]],
  ['tap a pillar'],
  ['close the screen'],
  ['wait', 1000],
  ['a write is', ['stored', 3000, 500]],
  ['leave the app'],
  ['wait', 8000],
];

/** Stores the values of one day. Its clock goes on while the app's timers stand still. */
function createServer() {
  type Row = { id: string; valueQuantity?: { value?: number } };
  const rows = new Map<string, Row>();
  let now = 0;
  let created = 0;
  let waiting: { until: number; resolve: () => void }[] = [];
  let isClosed = false;
  const network: Record<'reads' | 'writes', Network[]> = { reads: [], writes: [] };

  const pause = (time: number) =>
    time > 0 && new Promise<void>((resolve) => waiting.push({ until: now + time, resolve }));

  function handle(query: string, { id, resource }: { id: string; resource?: Row }) {
    if (/^\s*query/.test(query)) {
      const pageInfo = { hasNextPage: false };
      const edges = [...rows.values()].map((node) => ({ node }));
      return {
        patient: { observationsConnection: { edges, pageInfo }, proceduresConnection: { edges: [], pageInfo } },
      };
    }
    if (!resource) return { success: rows.delete(id) };
    if (resource.id && !rows.has(resource.id)) return { resource: null };
    const saved = { ...resource, id: resource.id ?? `value ${++created}` };
    rows.set(saved.id, saved);
    return { resource: saved };
  }

  const respond: AxiosAdapter = async (config) => {
    if (isClosed) throw new Error('closed');
    const { query, variables } = JSON.parse(config.data);
    const next = network[/^\s*query/.test(query) ? 'reads' : 'writes'].shift();
    const [outcome, request, response] = next ?? ['stored', 0, 0];
    await pause(request);
    const data = outcome !== 'refused' && handle(query, variables);
    await pause(response);
    if (outcome !== 'stored') throw new Error(outcome);
    return { data: { data }, status: 200, statusText: 'OK', headers: {}, config };
  };

  return {
    respond,
    network,
    total: () => [...rows.values()].reduce((sum, { valueQuantity }) => sum + (valueQuantity?.value ?? 0), 0),
    /** Only what was sent before this still arrives. */
    close() {
      isClosed = true;
    },
    isClosed: () => isClosed,
    isBusy: () => waiting.length > 0,
    /** Lets another device increase the first value. Returns by how much the total has grown. */
    add(amount: number) {
      const [first] = rows.values();
      if (!first) return 0;
      rows.set(first.id, { ...first, valueQuantity: { value: (first.valueQuantity?.value ?? 0) + amount } });
      return amount;
    },
    advance(time: number) {
      now += time;
      const due = waiting.filter(({ until }) => until <= now);
      waiting = waiting.filter(({ until }) => until > now);
      for (const { resolve } of due) resolve();
    },
  };
}

/** Returns what went wrong on this day, if anything did. */
async function liveThrough(steps: Step[]) {
  jest.clearAllTimers();
  jest.setSystemTime(new Date('2026-06-15T12:00Z'));
  travelTo('UTC');
  returnToForeground();
  store.dispatch(authSignIn({ userId: 'maya' }));
  const server = createServer();
  const client = axios.create();
  client.interceptors.request.use((config) => ({ ...config, adapter: server.respond }));
  const service = createTrackTileService(client, { datastoreSettings: { account: 'account', project: 'project' } });
  const tracker = trackerOf();
  const openEditor = () => dayEditorOf({ service, tracker, valuesContext, day: startOfDay(new Date()) });
  let editor = openEditor();
  const days = service.valuesOf(valuesContext);
  const today = getDayISOString();

  let problem: string | undefined;
  /** The amount that the user has entered, without taps that were reported as not saved. */
  let wanted = 0;
  /** A tap was reported as not saved, but the server has it. A total that the user then enters can mean either. */
  let isAmbiguous = false;
  const compare = (what: string, amount: number) => {
    if (!isAmbiguous && !isSameAmount(amount, wanted)) problem ??= `${what} ${amount} instead of ${wanted}`;
  };
  const shown = () => {
    const state = editor.getState();
    return 'amount' in state ? state.amount : sumOf(days.getValues()[today]?.[metricKey(tracker)]);
  };

  // Like a screen, this loads the day whenever it's outdated, and tries again later if that fails.
  let isLoading = false;
  function load() {
    if (isLoading || days.isCurrent([today])) return;
    isLoading = true;
    const end = () => {
      isLoading = false;
    };
    days.load([today]).then(end, () => setTimeout(end, 5000));
  }

  async function wait(time: number) {
    for (let passed = 0; passed <= time; passed += 100) {
      if (passed > 0) server.advance(100);
      // Android runs no timers in the background.
      if (passed > 0 && !isInBackground()) jest.advanceTimersByTime(100);
      load();
      await setImmediate();
      if (!isInBackground() && days.isCurrent([today])) compare('The app shows', shown());
    }
  }

  // Without a write's response, the app can only know that it is stored if it can read the day within seconds.
  const isLost = steps.some(([what, network]) => what === 'a write is' && network[0] === 'lost');
  const isUnreadable = steps.some(
    ([what, network]) => what === 'a read is' && (network[0] !== 'stored' || network[1] + network[2] > 2000),
  );
  function change(kind: 'total' | 'difference', amount: number) {
    editor.changeAmount({ kind, amount }, () => {
      // A total stays, with "Try Again".
      if (editor.getState().kind === 'failed' || server.isClosed()) return;
      isAmbiguous ||= isSameAmount(server.total(), wanted);
      if (isAmbiguous && !(isLost && isUnreadable)) problem ??= 'Stored taps are reported as not saved';
      wanted = server.total();
    });
  }

  async function take([what, detail]: Step) {
    const isAway = isInBackground();
    if (what === 'wait') await wait(detail);
    else if (what === 'leave the app') goToBackground();
    else if (what === 'return') returnToForeground();
    else if (what === 'leave the app and return') {
      goToBackground();
      await wait(0);
      returnToForeground();
    } else if (what === 'fly to') {
      goToBackground();
      await wait(0);
      travelTo(detail);
      returnToForeground();
      editor = openEditor();
    } else if (what === 'the system ends the app') {
      goToBackground();
      await wait(0);
      server.close();
    } else if (what === 'close the screen') editor.flush();
    else if (what === 'a read is') server.network.reads.push(detail);
    else if (what === 'a write is') server.network.writes.push(detail);
    else if (what === 'another device adds') {
      // Two devices in the foreground overwrite each other.
      if (!isAway || server.isBusy() || 'amount' in editor.getState()) return;
      wanted += server.add(detail);
    } else if (isAway) return;
    else if (what === 'tap a pillar') {
      // After a failure, the pillar shows only what is stored.
      if (editor.getState().kind === 'failed') wanted = server.total();
      wanted += 1;
      change('difference', 1);
    } else if (what === 'change the total by') {
      const total = Math.max(0, shown() + detail);
      wanted += total - shown();
      change('total', total);
    }
    await wait(0);
  }

  for (const value of [0.1, 0.2, 3]) await editor.addValue({ value });
  wanted = 3.3;
  for (const step of steps) await take(step);

  if (!server.isClosed()) {
    server.network.reads = server.network.writes = [];
    if (isInBackground()) returnToForeground();
  }
  await wait(15_000);
  if (!server.isClosed()) {
    if (editor.getState().kind === 'failed') change('total', shown());
    await wait(2000);
    if ('amount' in editor.getState()) problem ??= `The amount is ${editor.getState().kind}`;
  }
  compare('The server has', server.total());
  store.dispatch(authSignOut());
  return problem;
}

/** Leaves out every step without which the day still fails. */
async function shorten(steps: Step[]): Promise<Step[]> {
  for (const step of steps) {
    const others = steps.filter((other) => other !== step);
    if (await liveThrough(others)) return shorten(others);
  }
  return steps;
}

test('whatever fails, each change of an amount counts once, or is reported as not saved', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  for (let seed = 0; seed <= numberOfDays; seed++) {
    const steps = seed === 0 ? rareDay : randomDay(seed);
    if (!(await liveThrough(steps))) continue;
    const shortest = await shorten(steps);
    const lines = shortest.map((step) => step.flat().join(' '));
    throw new Error(`Day ${seed}: ${await liveThrough(shortest)}\n${lines.join('\n')}`);
  }
}, 3_600_000);
