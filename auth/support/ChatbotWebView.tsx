import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppColors } from '@/common/theme';
import { PageLoading } from '@/common/web-page';
import { getConfig } from '@/core/config';
import { t } from '@/core/i18n';
import { device } from '@/platform/device/device';
import { HtmlPage } from '@/platform/views/htmlPage';
import { innerLinks } from '../onboarding/emailLinks';
import type { ChatbotSource } from './chatbotPage';

export const ChatbotWebView = ({ source }: { source: ChatbotSource }) => (
  <HtmlPage
    source={source}
    title={t('support-request-title', { defaultValue: 'Support' })}
    loading={<PageLoading testID="chatbot-web-view-render-loading" />}
    testID="chatbot-web-view"
    onShouldStartLoadWithRequest={onShouldStartLoadWithRequest}
  />
);

/** The chat as a screen of its own, whose field lies above the phone's navigation buttons. */
export const FullScreenChatbot = ({ source }: { source: ChatbotSource }) => (
  <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.page}>
    <ChatbotWebView source={source} />
  </SafeAreaView>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: AppColors.white } });

const appLinks = `${getConfig('prod')?.appsBaseUrl}/`.toLowerCase();

/** iOS doesn't deliver the app's own links to it when they are opened inside the app, so forward them here. */
export function onShouldStartLoadWithRequest({ url }: { url: string }) {
  if (device.os !== 'ios' || !url.toLowerCase().startsWith(appLinks)) return true;
  innerLinks.next(url);
  return false;
}
