/*
 * Derives the survey's header from its route params, so a change of disableDismiss by the page
 * takes effect while the survey is open.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { defaultHeaderOptions, HeaderButtons, Item } from '@/common/headers';
import { ControlImages } from '@/common/images';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { Analytics, Events } from '@/core/analytics';
import { t } from '@/core/i18n';
import type { SurveyParams } from '../routes';

export function surveyNavigationOptions({ navigation, route }: ScreenProps<SurveyParams>): StackNavigationOptions {
  const { surveyName = '', disableDismiss = false } = route.params ?? {};
  const dismiss = () => {
    // Tracked only here: a completed or refused survey closes without passing through this
    // handler, and so doesn't count as dismissed.
    void Analytics.track(Events.tiles.today.surveyDismissed);
    closeScreen(navigation, route);
  };
  return {
    ...defaultHeaderOptions,
    headerShown: true,
    title: surveyName,
    gestureEnabled: !disableDismiss,
    // With dismissing disabled this yields false, which renders nothing. The button has to go
    // along with the gesture, or one way out would remain.
    headerLeft: () =>
      !disableDismiss && (
        <HeaderButtons>
          <Item
            title={t('dismiss-action-button', { defaultValue: 'Dismiss' })}
            icon={ControlImages.buttons.close}
            testID="dismissButton"
            accessibilityLabel={t('Dismiss Survey')}
            onPress={dismiss}
          />
        </HeaderButtons>
      ),
  };
}
