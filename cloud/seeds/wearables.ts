import { CONSUMER_ACCOUNT_ID } from '@/core/config/identifiers';
import type { Wearable } from '../rows';
import { day } from '../times';
import { mayaId } from './people';

/** A source that Maya connected three weeks ago. */
export const connectedWearable = (ehrType: string, state: Partial<Wearable>): Wearable => ({
  id: `${ehrType}-of-maya`,
  userId: mayaId,
  // The app requests the list of devices in the consumer account.
  accountId: CONSUMER_ACCOUNT_ID,
  ehrType,
  enabled: true,
  status: 'SYNCING',
  meta: { syncBeginTimestamp: new Date(Date.now() - 21 * day).toISOString() },
  syncTypes: [],
  ...state,
});
