import { useCallback } from 'react';
import { buildSource } from '@/auth';
import { useAppConfig } from '@/common/contexts';
import { useLoaded } from '@/common/helpers';

export const buildChatbotWebViewSource = (chatbot: Parameters<typeof buildSource>[0]) =>
  buildSource({ ...chatbot, title: 'Norvale Chatbot', canReset: true, retryDelays: [500, 1000, 2000] });

/** The page of the project's support chat. */
export function useChatbotSource() {
  const { appWidgetId = 'norvale-research-support-tile', widgetOptionsOverrides = {} } =
    useAppConfig().supportTileSettings ?? {};
  // Compared by value: a refetched configuration is a new object, and a new page would end the conversation.
  const overrides = JSON.stringify(widgetOptionsOverrides);
  return useLoaded(
    useCallback(
      () => buildChatbotWebViewSource({ appWidgetId, widgetOptionsOverrides: JSON.parse(overrides) }),
      [appWidgetId, overrides],
    ),
  );
}
