/*
 * Builds the header options of the requirements screen and of its list editors, both with a cancel
 * button that closes the screen. They differ in title and in the button's test ID.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import type { RestrictedListParams } from '../../routes';

/**
 * Curried: the first call captures the screen and test ID, and the function it returns is what
 * `headerLeft` renders.
 */
const cancelButton =
  ({ navigation, route }: ScreenProps, testID: string) =>
  () => (
    <HeaderButtons>
      <Item type="cancel" onPress={() => closeScreen(navigation, route)} testID={testID} />
    </HeaderButtons>
  );

export const restrictedConditionsOptions = (props: ScreenProps): StackNavigationOptions => ({
  ...defaultHeaderOptions,
  headerShown: true,
  title: t('05cebd0ca66bd96c2b6ab7edee54f722', { defaultValue: 'Create a Circle' }),
  headerLeft: cancelButton(props, 'cancelButton'),
});

/**
 * The title comes from the route's field and is undefined without one.
 */
export const restrictedListOptions = (props: ScreenProps<RestrictedListParams>): StackNavigationOptions => ({
  ...defaultHeaderOptions,
  headerShown: true,
  title: props.route.params?.field?.title,
  headerLeft: cancelButton(props, 'header-cancel-button'),
});
