import { randomUUID } from 'node:crypto';
import { Refusal, type Route, type SignedInCall, signedIn } from '../routes';
import type { Install } from '../rows';

const installOf = ({ cloud, person, accountId }: SignedInCall, metricId: string | undefined) =>
  cloud.store.installs.where({ userId: person.id, accountId, metricId })[0];

const shown = ({ metricId, unit, target, order }: Install) => ({ metricId, unit, target, order });

/** Validates the requested install without storing it. */
function wantedInstall(call: SignedInCall, metricId: string | undefined, fields: Record<string, unknown>): Install {
  const tracker = call.cloud.store.trackers.get(metricId);
  if (!tracker) throw new Refusal(404, 'NotFound', `There is no tracker ${metricId}`);
  const stored = installOf(call, tracker.id);
  const { unit = stored?.unit, target = stored?.target, order = stored?.order ?? 0 } = fields;
  const known = tracker.units.find((each) => each.unit === unit);
  if (!known) throw new Refusal(400, 'InvalidParameterException', `The tracker has no unit ${unit}`);
  if (typeof target !== 'number' || typeof order !== 'number') {
    throw new Refusal(400, 'InvalidParameterException', 'target and order must be numbers');
  }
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
    const project = call.cloud.store.projects.get(call.query.get('project'));
    if (project && project.accountId !== call.accountId) {
      throw new Refusal(403, 'Forbidden', 'The project belongs to another account');
    }
    const withPublic = call.query.get('include-public') === 'true';
    return call.cloud.store.trackers
      .all()
      .filter(({ projectIds }) => (projectIds.length ? project && projectIds.includes(project.id) : withPublic))
      .map(({ projectIds: _, ...tracker }) => {
        const installed = installOf(call, tracker.id);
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
    const stored = installOf(call, call.params.metricId);
    if (stored) call.cloud.store.installs.remove(stored.id);
  }),
];
