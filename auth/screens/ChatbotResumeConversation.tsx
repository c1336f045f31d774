/*
 * Opens the support chat at an existing conversation, whose ID comes from the route. The opening
 * call is run through useLoaded, and the state it returns selects the view: the chat when ready,
 * nothing when it failed, a spinner otherwise. A failure is also reported in an alert.
 */
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useLoaded } from '@/common/helpers';
import { Spinner } from '@/common/loading';
import type { ScreenProps } from '@/common/navigation';
import { AppColors } from '@/common/theme';
import { Events } from '@/core/analytics';
import { t } from '@/core/i18n';
import { showAlert } from '@/platform/views/dialogs';
import type { ResumeConversationParams } from '../routes';
import { FullScreenChatbot } from '../support/ChatbotWebView';
import { useChatbotSource } from '../support/useChatbot';

/** Resumes a conversation that support has replied to. */
export default function ChatbotResumeConversation({ route }: ScreenProps<ResumeConversationParams>) {
  const { appWidgetId = '', conversationId } = route.params ?? {};
  const { openChat } = useChatbotSource({ chatbotHandle: appWidgetId });
  // Memoised so that useLoaded gets the same function on renders where neither openChat nor the
  // conversation has changed.
  const resume = useCallback(
    () => openChat({ eventName: Events.notifications.support.opened, resumeConversationId: conversationId }),
    [openChat, conversationId],
  );
  const chat = useLoaded(resume);
  const hasFailed = chat.kind === 'failed';
  // It depends on the boolean alone, so further renders in the failed state don't repeat the
  // alert.
  useEffect(() => {
    if (hasFailed) showAlert(t('support-request-load-error', { defaultValue: 'Error loading the chat session' }));
  }, [hasFailed]);

  if (chat.kind === 'ready') return <FullScreenChatbot source={chat.value} />;
  if (hasFailed) return null;
  return <Spinner style={styles.fill} color={AppColors.neutral} testID="chatbot-resume-conversation-loading" />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
