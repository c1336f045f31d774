/*
 * Shows the support chat's page, a spinner while its source loads, or a failure that can be
 * retried. The source's kind picks the view.
 */
import { useEffect } from 'react';
import { ChatbotWebView } from '@/auth';
import { ActivityIndicatorView } from '@/common/loading';
import { LoadFailure } from '@/common/states';
import { presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { useChatbotSource } from './useChatbotSource';

export default function SupportChatbotScreen() {
  const source = useChatbotSource();
  const error = source.kind === 'failed' ? source.error : undefined;
  // Depends on the error itself, so another render with the same failure raises no second alert.
  useEffect(() => {
    if (error) void presentKWError(error);
  }, [error]);

  if (source.kind === 'loading') return <ActivityIndicatorView message={t('Loading conversation')} />;
  if (source.kind === 'failed') return <LoadFailure error={source.error} onRetry={source.retry} />;
  return <ChatbotWebView source={source.value} />;
}
