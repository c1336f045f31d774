import type { AnalyticsRecord } from '../analytics';

/** The command function of the page's web analytics, which queues its arguments until the real one has loaded. */
type Ga = ((...command: unknown[]) => void) & { q?: unknown[][]; l?: number };

const page = (): { ga?: Ga } => Object(window);

/** The widget's own tracker in the page. */
export const gaTrackerName = 'norvaleConnectWidget';

/** The tag manager's container of the widget's experiments. */
export const gaOptimizeContainerId = 'GTM-KWDGTXP';

export function stubGoogleAnalytics() {
  const queue: unknown[][] = [];
  const ga = page().ga ?? Object.assign((...command: unknown[]) => void queue.push(command), { q: queue });
  page().ga = Object.assign(ga, { l: Date.now() });
}

const dimension = (name: string, id: unknown) => (id ? { [name]: String(id) } : {});

/** Returns a function that sends events, but no errors, to a tracker of the page. */
export const getAnalyticsTracker = (trackerName?: string) => (record: AnalyticsRecord) => {
  if (record.action !== 'event') return;
  const { eventCategory, eventAction, eventLabel, eventValue, nonInteraction, metadata } = record;
  page().ga?.(trackerName ? `${trackerName}.send` : 'send', 'event', {
    eventCategory,
    eventAction,
    eventLabel,
    eventValue,
    nonInteraction,
    ...(trackerName === gaTrackerName && {
      ...dimension('dimension2', metadata?.expertId),
      ...dimension('dimension3', metadata?.groupSessionId),
    }),
  });
};

type Tracker = { get: (field: 'clientId') => string };

/** Passes on the client id of the widget's tracker, once the page's analytics know it. */
export function getGaClientId(onClientId: (clientId: string) => void) {
  const { ga } = page();
  ga?.(() => {
    const trackers: { getByName?: (name: string) => Tracker | undefined } = Object(page().ga);
    const clientId = trackers.getByName?.(gaTrackerName)?.get('clientId');
    if (clientId) onClientId(clientId);
  });
}
