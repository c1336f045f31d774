/*
 * Lists the trackers a user can choose and stores the installs, which hold the chosen unit, target
 * and order of a tracker. Both ways of saving go through wantedInstall, which checks the request
 * and fills gaps from the stored install. An install is found by user, account and metric
 * together, so the same person can have other settings in another account.
 */
import { randomUUID } from 'node:crypto';
import { Refusal, type Route, type SignedInCall, signedIn } from '../routes';
import type { Install, TrackerUnit } from '../rows';
import { currentLanguage, translated, unitForm } from '../texts';

const installOf = ({ cloud, person, accountId }: SignedInCall, metricId: string | undefined) =>
  cloud.store.installs.where({ userId: person.id, accountId, metricId })[0];

/** The unit's name for each kind of number that the language distinguishes. */
function translatedUnit({ display, displayOne: one = display, displayOther: other = display, ...unit }: TrackerUnit) {
  // The language decides which forms there are: English has the categories one and other, which
  // give displayOne and displayOther. A language with more categories gets more fields, all made
  // from the two stored forms.
  const { pluralCategories } = new Intl.PluralRules(currentLanguage()).resolvedOptions();
  const forms = pluralCategories.map((category) => [
    `display${category.charAt(0).toUpperCase()}${category.slice(1)}`,
    unitForm(category, { one, other }),
  ]);
  return { ...unit, display: translated(display), ...Object.fromEntries(forms) };
}

/**
 * Leaves out the install's own id and its owner.
 */
const shown = ({ metricId, unit, target, order }: Install) => ({ metricId, unit, target, order });

/** Validates the requested install without storing it. */
function wantedInstall(call: SignedInCall, metricId: string | undefined, fields: Record<string, unknown>): Install {
  const tracker = call.cloud.store.trackers.get(metricId);
  if (!tracker) throw new Refusal(404, 'NotFound', `There is no tracker ${metricId}`);
  const stored = installOf(call, tracker.id);
  // Fields that are left out keep their stored value: sending just a target of 8 leaves the unit
  // and order alone. A first install must bring a unit and a target, while its order falls back to
  // 0. Null does not count as left out, so a null target is refused below.
  const { unit = stored?.unit, target = stored?.target, order = stored?.order ?? 0 } = fields;
  // The unit must be one of this tracker's, and this also covers a missing unit on a first
  // install.
  const known = tracker.units.find((each) => each.unit === unit);
  if (!known) throw new Refusal(400, 'InvalidParameterException', `The tracker has no unit ${unit}`);
  if (typeof target !== 'number' || typeof order !== 'number') {
    throw new Refusal(400, 'InvalidParameterException', 'target and order must be numbers');
  }
  // Keeping the stored id makes put replace the install instead of adding a second one for the
  // metric.
  const id = stored?.id ?? randomUUID();
  return {
    id,
    userId: call.person.id,
    accountId: call.accountId,
    metricId: tracker.id,
    unit: known.unit,
    target,
    order,
  };
}

export const routes: Route[] = [
  signedIn('GET /v1/track-tiles/trackers', (call) => {
    // An unknown project is not an error: no tracker that belongs to projects is then listed.
    const project = call.cloud.store.projects.get(call.query.get('project'));
    if (project && project.accountId !== call.accountId) {
      throw new Refusal(403, 'Forbidden', 'The project belongs to another account');
    }
    // Governs the trackers without projects. One that has projects is listed only if the requested
    // project is among them, whatever this parameter says.
    const withPublic = call.query.get('include-public') === 'true';
    return call.cloud.store.trackers
      .all()
      .filter(({ projectIds }) => (projectIds.length ? project && projectIds.includes(project.id) : withPublic))
      .map(({ projectIds: _, ...stored }) => {
        const installed = installOf(call, stored.id);
        const tracker = {
          ...stored,
          name: translated(stored.name),
          description: translated(stored.description),
          units: stored.units.map(translatedUnit),
        };
        // For an installed tracker, id becomes that of the install and metricId holds the
        // tracker's, and the user's unit, target and order are added.
        return installed ? { ...tracker, ...shown(installed), id: installed.id } : tracker;
      });
  }),

  signedIn('PUT /v1/track-tiles/metrics/installs/:metricId', (call) =>
    shown(call.cloud.store.installs.put(wantedInstall(call, call.params.metricId, call.fields))),
  ),

  signedIn('PATCH /v1/track-tiles/metrics/installs', (call) => {
    // Validate all of them before storing any.
    const installs = call.list.map((settings) => wantedInstall(call, Object(settings).metricId, Object(settings)));
    for (const install of installs) call.cloud.store.installs.put(install);
  }),

  signedIn('DELETE /v1/track-tiles/metrics/installs/:metricId', (call) => {
    // Removing a tracker that is not installed succeeds without doing anything.
    const stored = installOf(call, call.params.metricId);
    if (stored) call.cloud.store.installs.remove(stored.id);
  }),
];
