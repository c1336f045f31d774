import { HeaderButtons, Item } from '@/common/headers';
import { t } from '@/core/i18n';
import type { SupportType } from '@/core/support';
import { type SupportContext, useSupportRequest } from './useSupportRequest';

type Props = { supportType: SupportType; context?: SupportContext; onPress?: () => void };

export function SupportHeaderLink({ supportType, context, onPress }: Props) {
  const { openSupport, loading } = useSupportRequest(supportType);
  return (
    <HeaderButtons>
      <Item
        title={t('support-request-title', { defaultValue: 'Support' })}
        testID="header-support-button"
        disabled={loading}
        onPress={onPress ?? (() => openSupport(context))}
      />
    </HeaderButtons>
  );
}
