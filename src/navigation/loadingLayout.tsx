import { type ReactElement, Suspense } from 'react';
import { ActivityIndicatorView } from '@/common/loading';
import { t } from '@/core/i18n';

/** For navigators whose screens load when they are opened: the header is there at once. */
export const loadingLayout = ({ children }: { children: ReactElement }) => (
  <Suspense
    fallback={<ActivityIndicatorView message={t('16bfbf9c462762cf1cba4134ec53c504', { defaultValue: 'Loading' })} />}
  >
    {children}
  </Suspense>
);
