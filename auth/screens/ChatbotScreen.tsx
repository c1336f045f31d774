/*
 * Shows the chatbot full screen from the source in the route params, and nothing without one.
 */
import type { ScreenProps } from '@/common/navigation';
import type { ChatbotParams } from '../routes';
import { FullScreenChatbot } from '../support/ChatbotWebView';

export default function ChatbotScreen({ route }: ScreenProps<ChatbotParams>) {
  return route.params?.source && <FullScreenChatbot source={route.params.source} />;
}
