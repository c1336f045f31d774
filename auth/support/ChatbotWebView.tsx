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

/** An iPhone doesn't hand the app's own links back to the app when they are followed inside of it. */
export function onShouldStartLoadWithRequest({ url }: { url: string }) {
  if (device.os !== 'ios' || !url.toLowerCase().startsWith(appLinks)) return true;
  innerLinks.next(url);
  return false;
}
