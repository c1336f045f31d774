import { registerRoot } from '@/platform/startup/registerRoot';
import { AppRoot } from '../AppRoot';
import { LinkList } from './LinkList';
import { pageStyles } from './pageStyles';
import { SampleStack } from './SampleStack';
import { samples } from './samples';

const chosen = samples.find(({ href }) => href === location.pathname)?.sample;

/** Starts the list of screens instead of the app. The tab keeps the session. */
export function startScreens() {
  registerRoot('quorid', () => (
    <AppRoot>
      <SampleStack sample={chosen}>
        <main style={pageStyles.page}>
          <h1 style={pageStyles.title}>All screens</h1>
          <LinkList links={samples} />
        </main>
      </SampleStack>
    </AppRoot>
  ));
}
