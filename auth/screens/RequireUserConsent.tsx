import { StackActions, useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useLayoutEffect } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import Animated, { Easing, SlideInRight, SlideOutLeft } from 'react-native-reanimated';
import { BigActionButton } from '@/common/buttons';
import { HeaderButtons, Item } from '@/common/headers';
import { CommonImages } from '@/common/images';
import { CheckboxRow } from '@/common/inputs';
import { Markdown } from '@/common/loading';
import { AppColors, H2, Margin } from '@/common/theme';
import { t } from '@/core/i18n';
import { openURL } from '@/core/links';
import { onBackButton } from '@/platform/backButton';
import { showAlert } from '@/platform/dialogs';
import { consentBody, consentCheckboxLabel, consentTitle } from '../consent/consentForm';
import { useConsentSteps } from '../consent/useConsentSteps';
import type { RequireConsentParams } from '../routes';
import type { ScreenProps } from '../screenProps';

const comeIn = SlideInRight.duration(200).easing(Easing.inOut(Easing.ease));
const goOut = SlideOutLeft.duration(200).easing(Easing.inOut(Easing.ease));

export default function RequireUserConsent({ navigation, route }: ScreenProps<RequireConsentParams>) {
  const { cancellable = false, declineWarning, onCompleted } = route.params ?? {};
  const hasToDecide = Boolean(onCompleted);
  const { key } = useRoute();
  // Another screen may lie on top by the time the server has answered.
  const closeScreen = useCallback(
    () => navigation.dispatch({ ...StackActions.pop(), source: key, target: navigation.getState().key }),
    [navigation, key],
  );
  const steps = useConsentSteps(route.params ?? {}, closeScreen);
  const { entry, index, isTicked, isAccepting, toggle, accept, decline, dismiss } = steps;

  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () =>
        cancellable && (
          <HeaderButtons>
            <Item
              title={t('c8a59e7135a20b362f9c768b09454fdb', { defaultValue: 'Dismiss' })}
              icon={CommonImages.buttons.close}
              accessibilityLabel={t('5583a2dabdd5586ce95a00c3b9e69d62', { defaultValue: 'Dismiss Consent' })}
              testID="dismissButton"
              onPress={dismiss}
            />
          </HeaderButtons>
        ),
      headerRight: () =>
        hasToDecide && (
          <HeaderButtons>
            <Item
              title={t('0d3627289b893d3eea08e52589ed06ae', { defaultValue: 'Decline' })}
              color={AppColors.destructiveRed}
              testID="header-decline-button"
              onPress={() => confirmDecline(declineWarning, decline)}
            />
          </HeaderButtons>
        ),
    });
  }, [navigation, cancellable, hasToDecide, declineWarning, decline, dismiss]);

  useFocusEffect(
    useCallback(
      () =>
        onBackButton(() => {
          if (cancellable) dismiss();
          return cancellable || hasToDecide;
        }),
      [cancellable, hasToDecide, dismiss],
    ),
  );

  if (!entry) return null;
  const label = consentCheckboxLabel(entry.form);
  return (
    <View style={styles.page}>
      <StatusBar barStyle="dark-content" />
      <Animated.View key={index} entering={index ? comeIn : undefined} exiting={goOut} style={styles.form}>
        <ScrollView contentContainerStyle={styles.content}>
          <H2 role="heading">{consentTitle(entry.form)}</H2>
          <Markdown style={markdownStyles} onLinkPress={openURL}>
            {consentBody(entry.form)}
          </Markdown>
          {entry.onAccept && (
            <>
              <View testID="i_agree_check_box">
                <CheckboxRow
                  role="radio"
                  aria-label={label}
                  testID="usDataCheckbox"
                  value={isTicked}
                  onChange={toggle}
                  text={label}
                />
              </View>
              <BigActionButton
                title={t('8764cd8a41b3b4d5c0ae1348ca39e57c', { defaultValue: 'I Agree' })}
                testID="accept-eula"
                style={styles.button}
                disabled={!isTicked}
                loading={isAccepting}
                onPress={accept}
              />
            </>
          )}
        </ScrollView>
      </Animated.View>
    </View>
  );
}

const confirmDecline = (warning: string | undefined, decline: () => unknown) =>
  showAlert(t('6b27335e34e54b6a9a258a9d8ca28e98', { defaultValue: 'Decline Agreement?' }), warning, [
    {
      text: t('4ab4d6e65a914143524b4e34cdc50d96', { defaultValue: 'Decline Agreement' }),
      style: 'destructive',
      onPress: () => void decline(),
    },
    { text: t('457dd55184faedb7885afd4009d70163', { defaultValue: 'Review' }), style: 'cancel' },
  ]);

const markdownStyles = { link: { color: '#00A1CC' } };

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: AppColors.white },
  form: { flex: 1 },
  content: { padding: Margin.large, width: '100%', maxWidth: 640, alignSelf: 'center' },
  button: { width: 284, alignSelf: 'center', marginVertical: Margin.large },
});
