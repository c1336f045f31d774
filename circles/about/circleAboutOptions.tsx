import type { StackNavigationOptions } from '@react-navigation/stack';
import { Platform } from 'react-native';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import { chevronPicture } from '@/common/icons';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import { isRightToLeft } from '@/platform/views/layoutDirection';
import { cancelHeader } from '../admin/cancelHeader';
import type { CircleAboutParams, CircleDescriptionParams, CirclePreviewParams } from '../routes';

type Screen<Params extends object> = Pick<ScreenProps<Params>, 'navigation' | 'route'>;

const header = { ...defaultHeaderOptions, headerShown: true };

export function circleAboutOptions({
  navigation,
  route,
}: Screen<CircleAboutParams | CirclePreviewParams>): StackNavigationOptions {
  if (!route.params?.circlePreview)
    return { ...header, title: t('8f7f4c1ce7a4f933663d10543562b096', { defaultValue: 'About' }) };
  const back = t('header-back-edit-custom-mood-key', { defaultValue: 'Back' });
  return {
    ...header,
    title: t('31fde7b05ac8952dacf4af8a704074ec', { defaultValue: 'Preview' }),
    headerLeft: () => (
      <HeaderButtons>
        <Item
          title={back}
          icon={chevronPicture('back')}
          accessibilityLabel={Platform.OS === 'ios' ? undefined : back}
          onPress={() => closeScreen(navigation, route)}
          testID={`header-back-button-${isRightToLeft() ? 'right' : 'left'}`}
        />
      </HeaderButtons>
    ),
  };
}

export const maximumDescriptionLength = 500;

export function circleDescriptionOptions(screen: Screen<CircleDescriptionParams>): StackNavigationOptions {
  const { description = '', onSave } = screen.route.params ?? {};
  const { length } = description.trim();
  return {
    ...cancelHeader(screen, t('description-title', { defaultValue: 'Description' })),
    headerRight: () => (
      <HeaderButtons>
        <Item
          title={t('save-action-button', { defaultValue: 'Save' })}
          disabled={length === 0 || length > maximumDescriptionLength}
          onPress={() => {
            onSave?.(description);
            closeScreen(screen.navigation, screen.route);
          }}
          testID="header-save-button"
        />
      </HeaderButtons>
    ),
  };
}
