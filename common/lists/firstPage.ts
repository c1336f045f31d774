import { NetworkStatus } from '@apollo/client';

/**
 * The rows to show of a list that opens with cached pages and loads again. Its new first page replaces all of them, so
 * only those of one page show until then. Otherwise the list could shrink under a user who has already scrolled.
 */
export const firstPageWhileLoading = <Row>(rows: readonly Row[], status: NetworkStatus, size = 10) =>
  status <= NetworkStatus.setVariables ? rows.slice(0, size) : rows;
