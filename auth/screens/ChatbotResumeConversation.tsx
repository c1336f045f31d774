import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/helpers/screenProps';
import { Spinner } from '@/common/loading';
import { AppColors } from '@/common/theme';
import { Events } from '@/core/analytics';
import { t } from '@/core/i18n';
import { showAlert } from '@/platform/dialogs';
import type { ResumeConversationParams } from '../routes';
import { ChatbotWebView } from '../support/ChatbotWebView';
import type { ChatbotSource } from '../support/chatbotPage';
import { useChatbotSource } from '../support/useChatbot';

/** Goes on with a conversation that support has answered. */
export default function ChatbotResumeConversation({ route }: ScreenProps<ResumeConversationParams>) {
  const { appWidgetId = '', conversationId } = route.params ?? {};
  const { openChat } = useChatbotSource({ chatbotHandle: appWidgetId });
  const [source, setSource] = useState<ChatbotSource>();
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    let isCurrent = true;
    openChat({ eventName: Events.notifications.support.opened, resumeConversationId: conversationId }).then(
      (opened) => isCurrent && setSource(opened),
      () => {
        if (!isCurrent) return;
        setHasFailed(true);
        showAlert(t('support-request-load-error', { defaultValue: 'Error loading the chat session' }));
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [openChat, conversationId]);

  if (source) return <ChatbotWebView source={source} />;
  if (hasFailed) return null;
  return <Spinner style={styles.fill} color={AppColors.neutral} testID="chatbot-resume-conversation-loading" />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
