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

const appLinks = `${getConfig('prod')?.appsBaseUrl}/`.toLowerCase();

/** iOS doesn't deliver the app's own links to it when they are opened inside the app, so forward them here. */
export function onShouldStartLoadWithRequest({ url }: { url: string }) {
  if (device.os !== 'ios' || !url.toLowerCase().startsWith(appLinks)) return true;
  innerLinks.next(url);
  return false;
}
