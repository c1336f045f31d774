import type { ScreenProps } from '@/common/navigation';
import type { ChatbotParams } from '../routes';
import { ChatbotWebView } from '../support/ChatbotWebView';

export default function ChatbotScreen({ route }: ScreenProps<ChatbotParams>) {
  return route.params?.source && <ChatbotWebView source={route.params.source} />;
}
