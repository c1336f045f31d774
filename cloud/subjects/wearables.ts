/*
 * Lets a user list wearable integrations, switch them on or off, choose which one supplies each
 * type of data, and record the outcome of a sync. The constant table `kinds` says what a type can
 * supply and how it connects, while the store holds the user's rows, created when their type is
 * first listed. Switching on a kind that isn't on the phone returns the URL of the sign-in page
 * below, and the row stays at NEEDS_AUTHORIZATION until that page's form is posted. Changes are
 * written as a copy of the old row with some fields replaced.
 */
import { randomUUID } from 'node:crypto';
import { escapeHtml } from '@/core/format/escapeHtml';
import { layout } from '../pages/layout';
import { open, Refusal, type Route, type SignedInCall, signedIn } from '../routes';
import type { Wearable } from '../rows';
import { t } from '../texts';

/** `device` is the name in the health records' device-source tag, where it differs from `name`. */
type Kind = { name: string; device?: string; types: string[]; onPhone?: boolean; byRequest?: boolean };

/**
 * Keyed by `ehrType`. A kind with `onPhone` starts to sync without a sign-in page. One with
 * `byRequest` gets a row only if the `include` query names it: `include=healthKit,hl7` adds those
 * two to the six others.
 */
const kinds: Record<string, Kind> = {
  fitbit: { name: 'Fitbit', types: ['stepCount', 'restingHeartRate', 'sleepAnalysis', 'workout', 'bodyMass'] },
  garmin: { name: 'Garmin', types: ['stepCount', 'restingHeartRate', 'sleepAnalysis', 'workout', 'bodyBattery'] },
  oura: { name: 'Oura', types: ['sleepAnalysis', 'restingHeartRate', 'heartRateVariability'] },
  dexcom: { name: 'Dexcom', types: ['bloodGlucose'] },
  ketoMojo: { name: 'Keto-Mojo', types: ['bloodGlucose', 'bloodKetones'] },
  googleFit: { name: 'Google Fit', device: 'GoogleFit', types: ['stepCount', 'workout', 'bodyMass'] },
  healthKit: {
    name: 'Apple Health',
    types: ['stepCount', 'mindfulSession', 'workout', 'sleepAnalysis', 'bodyMass', 'heartRate', 'immunization'],
    onPhone: true,
    byRequest: true,
  },
  shealth: { name: 'Samsung Health', types: ['bodyMass', 'workout', 'sleepAnalysis'], onPhone: true, byRequest: true },
  hl7: { name: 'Clinic', types: ['bloodPressure', 'immunization'], byRequest: true },
};

/**
 * Gives "GoogleFit" for `googleFit`, "Fitbit" for `fitbit`, and the raw type if `kinds` doesn't
 * know it.
 */
export const deviceNameOf = ({ ehrType }: Wearable) => kinds[ehrType]?.device ?? kinds[ehrType]?.name ?? ehrType;

/**
 * The form of a row that the API returns. A name in the row wins over that of its kind, and an
 * unknown type supports no sync types instead of failing.
 */
const shown = ({ id, ehrType, name, enabled, status, lastSync, meta, syncTypes }: Wearable) => ({
  ehrId: id,
  ehrType,
  name: name ?? kinds[ehrType]?.name ?? ehrType,
  enabled,
  status,
  lastSync,
  meta,
  supportedSyncTypes: kinds[ehrType]?.types ?? [],
  syncTypes,
});

/**
 * The signed-in routes reach rows through this filter, so they touch only those of the caller's
 * current account.
 */
const integrations = ({ cloud, person, accountId }: SignedInCall) =>
  cloud.store.wearables.where({ userId: person.id, accountId });

/** Finds the user's integration of this type, or creates it when it is first listed. */
const ofKind = (call: SignedInCall, ehrType: string): Wearable =>
  integrations(call).find((wearable) => wearable.ehrType === ehrType) ??
  call.cloud.store.wearables.put({
    id: randomUUID(),
    userId: call.person.id,
    accountId: call.accountId,
    ehrType,
    enabled: false,
    syncTypes: [],
  });

/**
 * An id that exists but belongs to another user or account also gets the 404.
 */
export function integrationOf(call: SignedInCall): Wearable {
  const wearable = integrations(call).find(({ id }) => id === call.params.ehrId);
  if (!wearable) throw new Refusal(404, 'NotFound', 'There is no such integration');
  return wearable;
}

/**
 * Gives an integration that is switched on only the types that no other one of the user supplies.
 * If Fitbit already has `sleepAnalysis` and `restingHeartRate`, Oura gets just
 * `heartRateVariability`.
 */
function turn(call: SignedInCall, wearable: Wearable, enabled: boolean, meta: unknown) {
  const { cloud } = call;
  // A type that is missing from `kinds` counts as not on the phone, so it needs the sign-in.
  const needsSignIn = enabled && !kinds[wearable.ehrType]?.onPhone;
  const status = needsSignIn ? 'NEEDS_AUTHORIZATION' : 'SYNCING';
  // The integration's own types are left out. Otherwise, switching on one that is already on would
  // take its types away.
  const supplied = integrations(call).flatMap(({ id, syncTypes }) => (id === wearable.id ? [] : syncTypes));
  // Switching off empties `syncTypes`, which frees the types for whichever integration is switched
  // on next.
  const offered = enabled ? (kinds[wearable.ehrType]?.types ?? []) : [];
  // `Object(meta)` turns a missing `meta` into `{}`, so switching on replaces the earlier value in
  // any case. Switching off keeps `meta` but clears the status.
  cloud.store.wearables.put({
    ...wearable,
    enabled,
    status: enabled ? status : undefined,
    meta: enabled ? Object(meta) : wearable.meta,
    syncTypes: offered.filter((type) => !supplied.includes(type)),
  });
  return needsSignIn ? { authorizationUrl: `${cloud.origin}/v1/wearable-sign-in/${wearable.id}` } : {};
}

export const routes: Route[] = [
  signedIn('GET /v1/wearables', (call) => {
    // Without the parameter this is `['']`, which matches no kind.
    const included = (call.query.get('include') ?? '').split(',');
    const listed = Object.keys(kinds).filter((kind) => !kinds[kind]?.byRequest || included.includes(kind));
    // The rows must exist before the query below. That query returns all of the user's rows, so a
    // kind included once stays in later lists.
    for (const kind of listed) ofKind(call, kind);
    return { items: integrations(call).map(shown) };
  }),

  signedIn('PUT /v1/wearables/sync-types', (call) => {
    // The body maps each type to the id of its integration, so a type can't have two suppliers.
    // Every row is rewritten, and a type that the body leaves out ends up with none.
    for (const wearable of integrations(call)) {
      const syncTypes = Object.keys(call.fields).filter((type) => call.fields[type] === wearable.id);
      call.cloud.store.wearables.put({ ...wearable, syncTypes });
    }
  }),

  signedIn('GET /v1/wearables/:ehrId', (call) => shown(integrationOf(call))),

  signedIn('PATCH /v1/wearables/:ehrId', (call) => {
    const wearable = integrationOf(call);
    const { enabled, meta, lastSync, status, failureCode } = call.fields;
    // A boolean `enabled` decides alone: the sync fields of the same request are then ignored.
    if (typeof enabled === 'boolean') return turn(call, wearable, enabled, meta);
    // The app's report of a sync. A missing `lastSync` keeps the earlier time, but a missing
    // `failureCode` clears the old one, and any status other than FAILURE counts as SYNCING.
    const synced: Partial<Wearable> = {
      lastSync: typeof lastSync === 'string' ? lastSync : wearable.lastSync,
      status: status === 'FAILURE' ? 'FAILURE' : 'SYNCING',
      failureCode: failureCode ? String(failureCode) : undefined,
    };
    return shown(call.cloud.store.wearables.put({ ...wearable, ...synced }));
  }),

  // A placeholder for the device manufacturer's sign-in page.
  open('GET /v1/wearable-sign-in/:id', ({ cloud, params }) => {
    const wearable = cloud.store.wearables.get(params.id);
    // An unknown id still gets a page, with a general name. Only the POST refuses it.
    const name = wearable ? shown(wearable).name : t('your device');
    const text = escapeHtml(t('Let Norvale read your data from {{name}}?', { name }));
    return layout(
      t('Connect {{name}}', { name }),
      `<form method="post"><article><p>${text}</p><button>${t('Allow')}</button></article></form>`,
    );
  }),

  open('POST /v1/wearable-sign-in/:id', ({ cloud, params }) => {
    const wearable = cloud.store.wearables.get(params.id);
    // Covers an unknown id as well as an integration that was switched off while the page was
    // open, which must not return to SYNCING.
    if (!wearable?.enabled) throw new Refusal(404, 'NotFound');
    const lastSync = new Date().toISOString();
    cloud.store.wearables.put({ ...wearable, status: 'SYNCING', lastSync });
    return layout(t('Connected'), `<article><p>${t('You can close this page and return to the app.')}</p></article>`);
  }),
];
