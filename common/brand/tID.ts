import { testIdPrefix } from '@/platform/device/testIdPrefix';

/** The identifier under which a test tool of this platform finds a view. */
export function tID(id: string | undefined): string | undefined {
  if (!id) return undefined;
  const prefix = testIdPrefix();
  return id.startsWith(prefix) ? id : prefix + id;
}

export const getTestID = tID;
