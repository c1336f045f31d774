import { type ReactNode, useEffect, useState } from 'react';
import { useAuthorizer } from '@/core/shared';
import { registerRoot } from '@/platform/startup/registerRoot';
import { RootProviders } from '../providers/RootProviders';
import { startSocial } from '../social/startSocial';
import { KitPage } from './KitPage';

/** Resumes the session of the tab, if there is one: protected pictures need its token when they are first drawn. */
function AfterSession({ children }: { children: ReactNode }) {
  const authorizer = useAuthorizer();
  const [isKnown, setIsKnown] = useState(false);
  useEffect(() => {
    void authorizer.getSession().finally(() => setIsKnown(true));
  }, [authorizer]);
  return isKnown && children;
}

/** In place of the app. */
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
