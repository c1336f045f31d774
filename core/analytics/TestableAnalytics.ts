type Properties = Record<string, unknown>;

export type AnalyticsService = { track(event: string, properties?: Properties): Promise<void> };

/** Hands each event to every service. */
export class TestableAnalytics {
  constructor(readonly services: AnalyticsService[]) {}

  /** Resolves when all services have the event; most callers don't wait for that. */
  track = (event: string, properties?: Properties): Promise<void> => {
    const tracked = Promise.all(this.services.map((service) => service.track(event, properties))).then(() => {});
    // A lost event is no failure of the caller, unless it waits for the promise.
    tracked.catch(() => {});
    return tracked;
  };

  marketplaceTrack = async (event: string, properties?: Properties) => {
    await this.track(event, properties);
  };
}
