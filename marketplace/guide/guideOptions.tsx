import { signedInRoute } from '@/auth/routes';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import type { ScreenProps } from '@/common/helpers/screenProps';
import { t } from '@/core/i18n';

export const guideNavigationOptions = ({ navigation }: Pick<ScreenProps, 'navigation'>) => ({
  ...defaultHeaderOptions,
  headerShown: true,
  title: 'Getting Started',
  headerLeft: () => (
    <HeaderButtons>
      <Item
        title={t('done-action-button', { defaultValue: 'Done' })}
        accessibilityLabel={t('04a05d0ec321b28ef1eb29fbe776c0d3', { defaultValue: 'Dismiss Guide' })}
        // The screen that led here, such as the enrollment, closes as well.
        onPress={() => navigation.popTo(...signedInRoute())}
      />
    </HeaderButtons>
  ),
});
