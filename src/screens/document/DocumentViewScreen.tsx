/*
 * Hands the route's parameters to `DocumentView`, with the file name as title; a route without
 * parameters doesn't throw.
 */
import type { ScreenProps } from '@/common/navigation';
import { DocumentView, type DocumentViewParams } from '@/social';

export default function DocumentViewScreen({ route }: ScreenProps<DocumentViewParams>) {
  const { documentURL = '', fileName } = route.params ?? {};
  return <DocumentView documentURL={documentURL} title={fileName} />;
}
