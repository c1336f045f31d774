/*
 * Builds the navigation options of the circle form and of the screen that invites admins. Both use
 * one header, whose left button hides the keyboard and closes the screen, and each gives it a
 * title and a test id of its own.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { Keyboard } from 'react-native';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import type { CircleAdminsParams, CreateOrEditCircleParams } from '../../routes';

/**
 * Asks just for what closing needs, so screens with different route params fit.
 */
type Screen = { navigation: Parameters<typeof closeScreen>[0]; route: { key: string } };

const header = ({ navigation, route }: Screen, title: string, cancelTestID: string): StackNavigationOptions => ({
  ...defaultHeaderOptions,
  headerShown: true,
  title,
  headerLeft: () => (
    <HeaderButtons>
      <Item
        type="cancel"
        testID={cancelTestID}
        onPress={() => {
          Keyboard.dismiss();
          closeScreen(navigation, route);
        }}
      />
    </HeaderButtons>
  ),
});

/**
 * One route creates and edits, so the title is chosen by `circleId`. Missing params or an empty id
 * count as creating.
 */
export const createOrEditOptions = (screen: ScreenProps<CreateOrEditCircleParams>) =>
  header(
    screen,
    screen.route.params?.circleId
      ? t('edit-circle', { defaultValue: 'Edit Circle' })
      : t('create-circle', { defaultValue: 'Create Circle' }),
    'cancelButton',
  );

export const circleAdminsOptions = (screen: ScreenProps<CircleAdminsParams>) =>
  header(screen, t('invite-circle-admins', { defaultValue: 'Invite Circle Admins' }), 'header-cancel-button');
