import { ovraDataCodes } from '../ovraDataCodes';

let nextYearStart: string | undefined;

/** Fixed for the app's run, even past New Year, because it is part of the cache keys of the observation lists. */
export function nextYearStartDate() {
  nextYearStart ??= `${new Date().getFullYear() + 1}-01-01`;
  return nextYearStart;
}

export const ovraDataVariables = (userId: string) => ({ ...ovraDataCodes, userId, date: `lt${nextYearStartDate()}` });
