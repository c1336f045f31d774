import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import type { Api } from '../../../widget/api';
import { getSharedInitializationData, shareRequest } from '../../../widget/init';
import type { InitializationData } from '../../../widget/state';

/** The filters of the list, and the account and coupon that decide the prices. */
export type SessionSearch = {
  account: string;
  expert?: string;
  tags?: string[];
  directory?: string;
  startDate?: string;
  endDate?: string;
  coupon?: string;
};

/** A bound that can't be read is left out. A date without a time starts at midnight on this device. */
function readBound(name: 'startDate' | 'endDate', text: string | undefined) {
  if (!text) return undefined;
  const date = parseISO(text);
  if (isValid(date)) return date.toISOString();
  console.warn(`Invalid ${name} string provided to GroupSessionList: ${text}`);
  return undefined;
}

export async function initializeGroupSessionList(api: Api, search: SessionSearch): Promise<InitializationData> {
  const { account, expert, tags, directory, coupon } = search;
  const startDate = readBound('startDate', search.startDate);
  const endDate = readBound('endDate', search.endDate);
  const key = JSON.stringify(['groupSessionList', account, expert, tags, directory, startDate, endDate, coupon]);
  const { data } = await shareRequest(key, () =>
    api.getGroupSessions({ account, accountFilter: account, expert, tags, directory, startDate, endDate, coupon }),
  );
  return { ...getSharedInitializationData(data), groupSessions: data.groupSessions };
}
