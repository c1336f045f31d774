export { IntlProvider, intl, useIntl } from './IntlProvider';
export { RelativeTime } from './RelativeTime';
