import { testIdPrefix } from '@/platform/device/testIdPrefix';

/** The `testID` with the prefix that this platform's UI test tools expect. */
export function tID(id: string | undefined): string | undefined {
  if (!id) return undefined;
  const prefix = testIdPrefix();
  return id.startsWith(prefix) ? id : prefix + id;
}

export const getTestID = tID;
