import type { ScreenProps } from '@/common/navigation';
import { DocumentView, type DocumentViewParams } from '@/social';

export default function DocumentViewScreen({ route }: ScreenProps<DocumentViewParams>) {
  return <DocumentView documentURL={route.params?.documentURL ?? ''} />;
}
