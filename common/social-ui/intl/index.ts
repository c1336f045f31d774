export type { Formatting, Message } from './formatting';
export { IntlProvider, intl, useIntl } from './IntlProvider';
export { RelativeTime } from './RelativeTime';
