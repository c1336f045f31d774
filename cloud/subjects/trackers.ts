import { randomUUID } from 'node:crypto';
import { Refusal, type Route, type SignedInCall, signedIn } from '../routes';
import type { Install } from '../rows';

const installOf = ({ cloud, person, accountId }: SignedInCall, metricId: string) =>
  cloud.store.installs.where({ userId: person.id, accountId, metricId })[0];

const shown = ({ metricId, unit, target, order }: Install) => ({ metricId, unit, target, order });

function install(call: SignedInCall, metricId: string, fields: Record<string, unknown>) {
  const tracker = call.cloud.store.trackers.get(metricId);
  if (!tracker) throw new Refusal(404, 'NotFound', `There is no tracker ${metricId}`);
  const stored = installOf(call, metricId);
  const { unit = stored?.unit, target = stored?.target, order = stored?.order ?? 0 } = fields;
  if (!tracker.units.some((known) => known.unit === unit)) {
    throw new Refusal(400, 'InvalidParameterException', `The tracker has no unit ${unit}`);
  }
  return call.cloud.store.installs.put({
    id: stored?.id ?? randomUUID(),
    userId: call.person.id,
    accountId: call.accountId,
    metricId,
    unit: String(unit),
    target: Number(target),
    order: Number(order),
  });
}

export const routes: Route[] = [
  signedIn('GET /v1/track-tiles/trackers', (call) => {
    const projectId = call.query.get('project');
    const withPublic = call.query.get('include-public') === 'true';
    return call.cloud.store.trackers
      .all()
      .filter(({ projectIds }) => (projectIds.length ? projectIds.includes(projectId ?? '') : withPublic))
      .map(({ projectIds: _, ...tracker }) => {
        const installed = installOf(call, tracker.id);
        return installed ? { ...tracker, ...shown(installed), id: installed.id } : tracker;
      });
  }),

  signedIn('PUT /v1/track-tiles/metrics/installs/:metricId', (call) =>
    shown(install(call, decodeURIComponent(call.params.metricId ?? ''), call.fields)),
  ),

  signedIn('PATCH /v1/track-tiles/metrics/installs', (call) => {
    for (const settings of call.list) install(call, String(Object(settings).metricId), Object(settings));
  }),

  signedIn('DELETE /v1/track-tiles/metrics/installs/:metricId', (call) => {
    const stored = installOf(call, decodeURIComponent(call.params.metricId ?? ''));
    if (stored) call.cloud.store.installs.remove(stored.id);
  }),
];
