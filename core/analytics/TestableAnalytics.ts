type Properties = Record<string, unknown>;

export type AnalyticsService = { track(event: string, properties?: Properties): Promise<void> };

/** Forwards each event to every service. */
export class TestableAnalytics {
  constructor(readonly services: AnalyticsService[]) {}

  /** Resolves when every service has tracked the event. Most callers don't await it. */
  track = (event: string, properties?: Properties): Promise<void> => {
    const tracked = Promise.all(this.services.map((service) => service.track(event, properties))).then(() => {});
    // Avoids an unhandled rejection in callers that don't await. Those that do still get the error.
    tracked.catch(() => {});
    return tracked;
  };

  marketplaceTrack = async (event: string, properties?: Properties) => {
    await this.track(event, properties);
  };
}
