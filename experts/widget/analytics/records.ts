/**
 * Defines the two kinds of analytics record, events and errors, and the builders that stamp each
 * with its action, which tells the two apart.
 */
type Metadata = Record<string, unknown>;

type EventFields = {
  eventAction: string;
  eventLabel?: string;
  eventValue?: number;
  /** True for what happens without the user's doing. */
  nonInteraction?: boolean;
  metadata?: Metadata;
};

type ErrorFields = { error: unknown; message?: string; metadata?: Metadata };

/**
 * The fixed fields come after the spread, so a caller can't replace them.
 */
export const buildEventData = <Fields extends EventFields>(fields: Fields) =>
  ({ ...fields, eventCategory: 'ConnectWidget', action: 'event' }) as const;

export const buildErrorData = <Fields extends ErrorFields>(fields: Fields) => ({ ...fields, action: 'error' }) as const;

/** What every `onAnalyticsEvent` receives. */
export type AnalyticsRecord =
  ReturnType<typeof buildEventData<EventFields>> | ReturnType<typeof buildErrorData<ErrorFields>>;

export type OnAnalyticsEvent = (record: AnalyticsRecord) => void;
