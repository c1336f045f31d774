/*
 * Builds a chat page and opens it on a screen of its own. The inner hook fetches the source and
 * reports whether it is busy, and the outer one adds the feature check, the navigation and the
 * fallback.
 */
import { useCallback } from 'react';
import { useBusy } from '@/common/helpers';
import { useScreenNavigation } from '@/common/navigation';
import { Analytics } from '@/core/analytics';
import { Feature, hasFeatures } from '@/core/features';
import { errorClient } from '@/core/monitoring';
import { chatbotRoute } from '../routes';
import { buildSource, type Conversation } from './chatbotSource';

type ChatRequest = Conversation & { eventName?: string };

export function useChatbotSource({ chatbotHandle }: { chatbotHandle: string }) {
  const [loading, whileLoading] = useBusy();
  const openChat = useCallback(
    async ({ eventName, ...conversation }: ChatRequest) => {
      const source = await whileLoading(() => buildSource({ appWidgetId: chatbotHandle, ...conversation }));
      // Tracked only once the page is built, so a failed fetch doesn't count as an opened chat. It
      // isn't awaited, so the chat doesn't wait for it.
      if (eventName) void Analytics.track(eventName, { chatbotHandle });
      return source;
    },
    [chatbotHandle, whileLoading],
  );
  return { openChat, loading };
}

/** Opens the chat screen, or calls the fallback if chat is unavailable. Does neither if the user has left the screen. */
export function useChatbot({ chatbotHandle, title }: { chatbotHandle: string; title: string }) {
  const navigation = useScreenNavigation();
  const { openChat: openSource, loading } = useChatbotSource({ chatbotHandle });

  async function openChat({
    chatUnavailableCallback,
    ...request
  }: ChatRequest & { chatUnavailableCallback: () => unknown }) {
    // Lies outside the `try`, so a rejection of the fallback goes to the caller and isn't reported
    // here.
    if (!hasFeatures(Feature.chatbotLoginSupport)) return chatUnavailableCallback();
    try {
      const source = await openSource(request);
      // The user may have moved on during the fetch. The event has been tracked by then all the
      // same.
      if (navigation.isFocused()) navigation.push(...chatbotRoute({ chatbotHandle, title, source }));
    } catch (failure) {
      errorClient.notify(failure);
      if (navigation.isFocused()) await chatUnavailableCallback();
    }
  }
  return { openChat, loading };
}
