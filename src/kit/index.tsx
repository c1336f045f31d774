import { registerRoot } from '@/platform/registerRoot';
import { RootProviders } from '../providers/RootProviders';
import { KitPage } from './KitPage';

/** In place of the app. The providers resume the session of the tab, if there is one, for protected pictures. */
export function startKit() {
  registerRoot('quorid', () => (
    <RootProviders>
      <KitPage />
    </RootProviders>
  ));
}
