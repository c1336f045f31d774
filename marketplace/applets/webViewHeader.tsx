import type { StackNavigationOptions } from '@react-navigation/stack';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/common/buttons';
import { defaultHeaderOptions } from '@/common/headers';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { Margin } from '@/common/theme';
import { t } from '@/core/i18n';
import { asRecord, asString } from '@/core/validation/untrustedData';
import { isRightToLeft } from '@/platform/views/layoutDirection';
import { appletRouteName, todayScreenRouteName, type WebViewParams } from '../routes';

type Props = ScreenProps<WebViewParams & { app: unknown }>;

/** Without a tint, so that the back button has the same colour as on the stack's other screens. */
const { headerTintColor: _, ...headerOptions } = defaultHeaderOptions;

/** A header whose back button goes through the page's history before it leaves the screen. */
export const getWebViewHeader = (props: Props): StackNavigationOptions => ({
  ...headerOptions,
  headerShown: true,
  title: asString(asRecord(props.route.params?.app)?.name) ?? '',
  headerLeft({ label, tintColor }) {
    const Arrow = isRightToLeft() ? ArrowRight : ArrowLeft;
    return (
      <Touchable
        testID="webview-back-button"
        accessibilityRole="button"
        accessibilityLabel={label || t('Back')}
        onPress={() => goBack(props)}
        style={styles.button}
      >
        <Arrow color={tintColor} aria-hidden />
      </Touchable>
    );
  },
});

const routesWithoutGuard: string[] = [appletRouteName, todayScreenRouteName];

function goBack({ navigation, route }: Props) {
  const { blockBackNavigation, webViewRefGoBack } = route.params ?? {};
  // On the other routes, the leave guard decides whether the screen closes.
  if (!(blockBackNavigation && routesWithoutGuard.includes(route.name))) closeScreen(navigation, route);
  if (blockBackNavigation) webViewRefGoBack?.();
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, marginHorizontal: Margin.small, alignItems: 'center', justifyContent: 'center' },
});
