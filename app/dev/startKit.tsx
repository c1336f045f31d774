import { type ReactNode, useEffect, useState } from 'react';
import { useAuthorizer } from '@/core/session';
import { registerRoot } from '@/platform/startup/registerRoot';
import { RootProviders } from '../providers/RootProviders';
import { startSocial } from '../social/startSocial';
import { KitPage } from './KitPage';

/** Resumes the browser tab's session, if any, because protected images need its token on their first render. */
function AfterSession({ children }: { children: ReactNode }) {
  const authorizer = useAuthorizer();
  const [isKnown, setIsKnown] = useState(false);
  useEffect(() => {
    void authorizer.getSession().finally(() => setIsKnown(true));
  }, [authorizer]);
  return isKnown && children;
}

/** Starts the UI kit instead of the app. */
export function startKit() {
  startSocial();
  registerRoot('quorid', () => (
    <RootProviders>
      <AfterSession>
        <KitPage />
      </AfterSession>
    </RootProviders>
  ));
}
