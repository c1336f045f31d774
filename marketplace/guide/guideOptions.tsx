import type { StackNavigationOptions } from '@react-navigation/stack';
import { requireConsentRouteName, signedInRoute } from '@/auth';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';

export const guideNavigationOptions = ({ navigation, route }: ScreenProps): StackNavigationOptions => ({
  ...defaultHeaderOptions,
  headerShown: true,
  title: t('Getting Started'),
  // Aligned left, the title and the text button would read as one phrase.
  headerTitleAlign: 'center',
  headerLeft: () => (
    <HeaderButtons>
      <Item
        title={t('done-action-button', { defaultValue: 'Done' })}
        accessibilityLabel={t('Dismiss Guide')}
        onPress={() => leaveGuide({ navigation, route })}
      />
    </HeaderButtons>
  ),
});

/** Returns to the tabs, unless a consent screen is open below the guide: the user still has to answer that. */
function leaveGuide({ navigation, route }: ScreenProps) {
  const isConsentOpen = navigation.getState().routes.some(({ name }) => name === requireConsentRouteName);
  if (isConsentOpen) closeScreen(navigation, route);
  else navigation.popTo(...signedInRoute());
}
