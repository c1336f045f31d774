/*
 * Turns a widget id and the details of a conversation into a page for a web view. The sign-in
 * state is read first, because the configuration request takes it. The caller's options and the
 * device details are then laid over the server's, and `composeHtml` embeds the result. A failure
 * that outlasts the retries rejects the promise, as does a widget URL that `composeHtml` refuses.
 */
import { AppConfigWithQD } from '@/core/config';
import { isSessionEnded } from '@/core/errors';
import { type ChatbotWidgetConfig, restApiClient } from '@/core/rest';
import { AuthState } from '@/core/store';
import { deviceAndAppInfo } from '@/core/support';
import { authManager } from '@/platform/services/authentication';
import { type ChatbotPageOptions, type ChatbotSource, composeHtml } from './chatbotPage';

export type Conversation = {
  conversationMetadata?: Record<string, unknown>;
  resumeConversationId?: string;
};

type Chatbot = Conversation &
  ChatbotPageOptions & {
    appWidgetId: string;
    /** Merged over the server's options. `widgetSettings` is merged one level deeper. */
    widgetOptionsOverrides?: Partial<ChatbotWidgetConfig['widgetOptions']>;
    /** Milliseconds to wait before each retry of a failed request for the configuration. */
    retryDelays?: number[];
  };

/** Fetches the widget's configuration and builds the page that shows it. */
export async function buildSource({
  appWidgetId,
  resumeConversationId,
  conversationMetadata,
  widgetOptionsOverrides,
  retryDelays = [],
  ...page
}: Chatbot): Promise<ChatbotSource> {
  const { state } = await authManager.authStatus();
  const isSignedIn = state === AuthState.SignedIn;
  const { data } = await withRetries(
    () => restApiClient.getChatbotWidgetConfig(AppConfigWithQD.appId, appWidgetId, isSignedIn),
    retryDelays,
  );
  const { widgetSettings, conversationMetadata: serverMetadata } = data.widgetOptions;
  // Later entries win: server settings `{ x: 1, y: 1 }` with overrides `{ y: 2 }` give `{ x: 1, y:
  // 2 }`. The last two keys follow the overrides, so those can't change them.
  const options = {
    ...data.widgetOptions,
    ...(widgetOptionsOverrides && {
      ...widgetOptionsOverrides,
      widgetSettings: { ...widgetSettings, ...widgetOptionsOverrides.widgetSettings },
    }),
    resumeConversationId,
    conversationMetadata: { ...serverMetadata, ...(await deviceAndAppInfo()), ...conversationMetadata },
  };
  return {
    baseUrl: `https://localhost/chatbot/${encodeURIComponent(appWidgetId)}`,
    html: composeHtml(data.widgetLoaderURL, options, page),
  };
}

/**
 * Makes one attempt more than there are delays: `[100, 500]` allows a second after 100 ms and a
 * third 500 ms after that one fails.
 */
async function withRetries<Result>(request: () => Promise<Result>, [delay, ...later]: number[]): Promise<Result> {
  try {
    return await request();
  } catch (failure) {
    // Compared with `undefined`, so that a delay of 0 still retries. An ended session is rethrown
    // without waiting.
    if (delay === undefined || isSessionEnded(failure)) throw failure;
    await new Promise((resolve) => setTimeout(resolve, delay));
    return withRetries(request, later);
  }
}
