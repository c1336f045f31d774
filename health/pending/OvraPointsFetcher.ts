import type { ApolloClient } from '@apollo/client';
import { pointsOfDay } from '@/common/people';
import { errorClient } from '@/core/monitoring';
import { getAuthUserId } from '@/core/store';
import type { PillarTypes } from '@/graphql/coding';
import type { FastIn, ObservationIn, ProcedureIn } from '@/graphql/schemaTypes.generated';
import { recordKinds, type SentRecord } from './pillarRecords';
import {
  type DatedResource,
  dayKey,
  daysBetween,
  getDatesForResource,
  isDateAffectedByResource,
} from './resourceDates';

/** When an entry started and ended. A serving has only a start. */
export type EntryPeriod = readonly [start?: string | null, end?: string | null];

const deletedLists = {
  observations: 'deletedObservations',
  procedures: 'deletedProcedures',
  fasts: 'deletedFasts',
} as const;

/**
 * Refetches a day's points after a change. The server needs a while to count an entry, so each request names those
 * that were created and deleted since the app started.
 */
export class OvraPointsFetcher {
  observations: ObservationIn[] = [];
  procedures: ProcedureIn[] = [];
  fasts: FastIn[] = [];
  deletedObservations: string[] = [];
  deletedProcedures: string[] = [];
  deletedFasts: string[] = [];
  /** When the latest request for each day started. */
  lastChangedTime: Record<string, number> = {};

  constructor(
    readonly client: ApolloClient,
    readonly autoRefresh: boolean,
  ) {}

  addResource<Pillar extends PillarTypes>(pillar: Pillar, resource: SentRecord<Pillar>) {
    // An edited entry replaces its former version.
    this.setCreated(pillar, [...this.createdExcept(pillar, resource.id), resource]);
    this.refresh(getDatesForResource(resource));
  }

  deleteResource(pillar: PillarTypes, id: string, [start, end]: EntryPeriod) {
    this.setCreated(pillar, this.createdExcept(pillar, id));
    this.deletedFrom(pillar).push(id);
    if (start) this.refresh(daysBetween(start, end));
  }

  /** The ids of the entries that were deleted since the app started. */
  deletedFrom(pillar: PillarTypes) {
    return this[deletedLists[recordKinds[pillar]]];
  }

  private createdExcept(pillar: PillarTypes, id: string | null | undefined) {
    return this[recordKinds[pillar]].filter((resource) => resource.id !== id);
  }

  private setCreated(pillar: PillarTypes, resources: object[]) {
    Object.assign(this, { [recordKinds[pillar]]: resources });
  }

  private refresh(days: string[]) {
    if (this.autoRefresh) for (const day of days) void this.fetchDate(day);
  }

  async fetchDate(date = dayKey()) {
    const affects = (resource: DatedResource) => isDateAffectedByResource(date, resource);
    const points = pointsOfDay.optionsFor({ userId: getAuthUserId(), date });
    const variables = {
      ...points.variables,
      includeResources: {
        observations: this.observations.filter(affects),
        procedures: this.procedures.filter(affects),
        fasts: this.fasts.filter(affects),
      },
      excludeResources: {
        observations: this.deletedObservations,
        procedures: this.deletedProcedures,
        fasts: this.deletedFasts,
      },
    };
    this.setDatePending(date);
    const requestTime = this.lastChangedTime[date];
    try {
      const { data } = await this.client.query({
        ...points,
        variables,
        fetchPolicy: 'no-cache',
        context: { noBatch: true },
      });
      const isLatest = this.lastChangedTime[date] === requestTime;
      if (isLatest && data) this.client.writeQuery({ ...points, data });
    } catch (failure) {
      errorClient.notify(failure);
    }
  }

  /** Ignores the responses to earlier requests for the day. */
  setDatePending(date = dayKey(), time = this.timeAfterLatest(date)) {
    this.lastChangedTime[date] = Math.max(time, this.lastChangedTime[date] ?? 0);
  }

  /** Now, but later than the day's latest request even if both start in the same millisecond. */
  private timeAfterLatest(date: string) {
    return Math.max(Date.now(), (this.lastChangedTime[date] ?? 0) + 1);
  }
}
