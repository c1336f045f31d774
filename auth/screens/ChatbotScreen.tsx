import type { ScreenProps } from '@/common/navigation';
import type { ChatbotParams } from '../routes';
import { ChatbotPage } from '../support/ChatbotWebView';

export default function ChatbotScreen({ route }: ScreenProps<ChatbotParams>) {
  return route.params?.source && <ChatbotPage source={route.params.source} />;
}
