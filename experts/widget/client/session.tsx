import { createContext, type ReactNode, useContext, useState } from 'react';
import { uuidV4 } from '@/platform/device/crypto';

/** One id for the app's run, unless a `SessionWrapper` creates its own. */
export const SessionIdContext = createContext(uuidV4());

export function SessionWrapper({ children }: { children: ReactNode }) {
  const [sessionId] = useState(uuidV4);
  return <SessionIdContext value={sessionId}>{children}</SessionIdContext>;
}

export const useSession = () => useContext(SessionIdContext);
