/*
 * Builds the header of the document screen from its route, with the file name as the title, or an
 * empty title without one. The keys after the spread win over the default options.
 */
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import { ControlImages } from '@/common/images';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import type { DocumentViewParams } from '../routes';

export const documentViewNavigationOptions = ({ navigation, route }: ScreenProps<DocumentViewParams>) => ({
  ...defaultHeaderOptions,
  headerShown: true,
  title: route.params?.fileName ?? '',
  // The button closes over this screen's `navigation` and `route`, both of which `closeScreen`
  // takes.
  headerLeft: () => (
    <HeaderButtons>
      <Item
        title={t('done-action-button', { defaultValue: 'Done' })}
        icon={ControlImages.buttons.close}
        color={AppColors.ovraBlue}
        accessibilityLabel={t('dismiss-document', { defaultValue: 'Dismiss Document' })}
        onPress={() => closeScreen(navigation, route)}
      />
    </HeaderButtons>
  ),
});
