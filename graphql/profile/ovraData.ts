import { OvraDataDocument } from '../healthProfileDocuments.generated';
import { ovraDataCodes } from '../ovraDataCodes';
import { cachedQuery } from '../writes';

let nextYearStart: string | undefined;

/** Fixed for the app's run, even past New Year, because it is part of the cache keys of the observation lists. */
export function nextYearStartDate() {
  nextYearStart ??= `${new Date().getFullYear() + 1}-01-01`;
  return nextYearStart;
}

/** A user's health profile. */
export const ovraData = cachedQuery(OvraDataDocument, (userId: string) => ({
  ...ovraDataCodes,
  userId,
  date: `lt${nextYearStartDate()}`,
}));
