import { AppConfigWithQD } from '@/core/config';
import { restApiClient } from '@/core/rest';
import { AuthState } from '@/core/store';
import { deviceAndAppInfo } from '@/core/support';
import { authManager } from '@/platform/authentication';
import { type ChatbotSource, composeHtml } from './chatbotPage';

export type Conversation = {
  conversationMetadata?: Record<string, unknown>;
  resumeConversationId?: string;
};

/** Fetches the widget's configuration and writes the page that shows it. */
export async function buildSource({
  appWidgetId,
  resumeConversationId,
  conversationMetadata,
}: Conversation & { appWidgetId: string }): Promise<ChatbotSource> {
  const { state } = await authManager.authStatus();
  const isSignedIn = state === AuthState.SignedIn;
  const { data } = await restApiClient.getChatbotWidgetConfig(AppConfigWithQD.appId, appWidgetId, isSignedIn);
  const options = {
    ...data.widgetOptions,
    resumeConversationId,
    conversationMetadata: {
      ...data.widgetOptions.conversationMetadata,
      ...(await deviceAndAppInfo()),
      ...conversationMetadata,
    },
  };
  return {
    baseUrl: `https://localhost/chatbot/${encodeURIComponent(appWidgetId)}`,
    html: composeHtml(data.widgetLoaderURL, options),
  };
}
