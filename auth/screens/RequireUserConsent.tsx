/*
 * Shows consent forms one step at a time. useConsentSteps keeps the progress and supplies the
 * handlers, which this component connects to the page, the header and the back button. The route
 * parameters decide on the ways out: cancellable allows dismissing, and onCompleted allows
 * declining.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect } from 'react';
import { StatusBar } from 'react-native';
import { HeaderButtons, Item } from '@/common/headers';
import { CommonImages } from '@/common/images';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import { onBackButton } from '@/platform/device/backButton';
import { showAlert } from '@/platform/views/dialogs';
import { ConsentPage } from '../consent/ConsentPage';
import { Steps } from '../consent/Steps';
import { useConsentSteps } from '../consent/useConsentSteps';
import type { RequireConsentParams } from '../routes';

export default function RequireUserConsent({ navigation, route }: ScreenProps<RequireConsentParams>) {
  const { forms = [], cancellable = false, declineWarning, onCompleted } = route.params ?? {};
  const hasToDecide = Boolean(onCompleted);
  // Close this screen specifically: another may be on top by the time the server responds.
  const close = useCallback(() => closeScreen(navigation, route), [navigation, route]);
  const { index, isTicked, isAccepting, toggle, accept, decline, dismiss } = useConsentSteps(route.params ?? {}, close);

  // A layout effect, so that the buttons are set before the screen is first painted. The handlers
  // are dependencies because the header would otherwise go on calling those of an earlier render.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () =>
        cancellable && (
          <HeaderButtons>
            <Item
              title={t('Dismiss')}
              icon={CommonImages.buttons.close}
              accessibilityLabel={t('Dismiss Consent')}
              testID="dismissButton"
              onPress={dismiss}
            />
          </HeaderButtons>
        ),
      headerRight: () =>
        hasToDecide && (
          <HeaderButtons>
            <Item
              title={t('Decline')}
              color={AppColors.destructiveRed}
              testID="header-decline-button"
              onPress={() => confirmDecline(declineWarning, decline)}
            />
          </HeaderButtons>
        ),
    });
  }, [navigation, cancellable, hasToDecide, declineWarning, decline, dismiss]);

  // Listens only while this screen has the focus; what onBackButton returns is handed on as the
  // cleanup.
  useFocusEffect(
    useCallback(
      () =>
        onBackButton(() => {
          if (cancellable) dismiss();
          // True stops the platform from going back. An agreement that is due but not cancellable
          // therefore swallows the press, and with neither flag the press has its usual effect.
          return cancellable || hasToDecide;
        }),
      [cancellable, hasToDecide, dismiss],
    ),
  );

  return (
    <>
      <StatusBar barStyle="dark-content" />
      <Steps
        index={index}
        renderStep={(step) => {
          const shown = forms[step];
          // isTicked belongs to the step at index. Once form 0 is accepted, index is 1, and page 0
          // stays ticked while it slides out. Without onAccept there is no question, and the form
          // can only be read.
          const question = shown?.onAccept && { isTicked: isTicked || step !== index, toggle, isAccepting, accept };
          return shown && <ConsentPage form={shown.form} question={question} />;
        }}
      />
    </>
  );
}

/**
 * Only the destructive button declines; "Review" leaves the form as it was.
 */
const confirmDecline = (warning: string | undefined, decline: () => unknown) =>
  showAlert(t('Decline Agreement?'), warning, [
    {
      text: t('Decline Agreement'),
      style: 'destructive',
      onPress: () => void decline(),
    },
    { text: t('Review'), style: 'cancel' },
  ]);
