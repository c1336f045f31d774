/*
 * Passes the route's parameters on to `DocumentView`. Without parameters the view gets an empty
 * URL and no title.
 */
import type { ScreenProps } from '@/common/navigation';
import type { DocumentViewParams } from '../routes';
import { DocumentView } from './DocumentView';

export default function DocumentViewScreen({ route }: ScreenProps<DocumentViewParams>) {
  const { documentURL = '', fileName } = route.params ?? {};
  return <DocumentView documentURL={documentURL} title={fileName} />;
}
