/*
 * Collects the name, email and phone number for a call with an expert, and shows what the call
 * costs. Typed values live in a ref and reach the widget state when the user goes on, or on
 * unmount if they changed. The conversation type comes from the widget state and decides which
 * fields are asked for, the price block and the texts; switching the medium dispatches a new type,
 * which flows back in as props. When no payment step follows, the consent is asked for here and
 * also gates the button.
 */
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { buildEventData, useAnalyticsContext } from '../../widget/analytics';
import { DialogContent, DialogFooter, FormStep, FormStepHero } from '../../widget/dialog';
import { Avatar } from '../../widget/display';
import { ContactInfoInput } from '../../widget/inputs';
import {
  ConversationType,
  setEmailInputValue,
  setNameInputValue,
  setPhoneInputValue,
  setSelectedExpert,
} from '../../widget/state';
import { metadataToCostString, useTranslation } from '../../widget/text';
import { makeStyles } from '../../widget/theme';
import { chargeOfCall, isCharged, needsCard } from '../charge';
import { Consent } from '../payment/Consent';
import { getFooterButtonText } from '../payment/footerButtonText';
import { useDiscountedRate } from '../prices';
import type { ConsentProps, ExpertStepProps } from '../stepProps';
import { CommunicationMethodPicker } from './CommunicationMethodPicker';
import { useContactEntry } from './useContactEntry';

const testIds = { root: 'connect-widget-contact-information-step', avatar: 'contact-information-step-avatar' };

/** The conversation type after a switch between phone and video. */
const otherMedium: Record<ConversationType, ConversationType | undefined> = {
  [ConversationType.callNow]: ConversationType.videoNow,
  [ConversationType.videoNow]: ConversationType.callNow,
  [ConversationType.scheduleCall]: ConversationType.scheduleVideo,
  [ConversationType.scheduleVideo]: ConversationType.scheduleCall,
  [ConversationType.groupCall]: undefined,
};

type Props = ExpertStepProps & ConsentProps;

/**
 * The test ids hang on the component itself, so whoever imports it can reach them as
 * ContactInformation.testIds.
 */
export const ContactInformation = Object.assign(
  ({ widgetState, dispatch, consentType, currentStep, steps, goToNextStep, goToStepAtIndex }: Props) => {
    const { t, formatPrice } = useTranslation();
    const styles = useStyles();
    const { onAnalyticsEvent } = useAnalyticsContext();
    // The type is read from the state at each render, never copied, so everything derived below
    // follows a switch of medium.
    const { expertiseSourceData: expert, selectedConversationType: type, conversationTypes, options } = widgetState;
    const contact = useContactEntry({ widgetState, dispatch });
    // Starts as false, so the button stays disabled until the input reports valid entries.
    const [isValid, setIsValid] = useState(false);
    // The payment step asks for the consent. A booking without that step has to ask here.
    const charge = chargeOfCall(expert, type);
    // True for a free call, and also for a paid one whose pricing has no publishable key. With a
    // price of 0, a no-show fee of 2500 and a key, a card is needed, so the payment step asks
    // instead.
    const asksForConsent = !needsCard(charge);
    const [agreed, setAgreed] = useState(false);

    const isByPhone = type === ConversationType.callNow || type === ConversationType.scheduleCall;
    // Stricter than a price of 0: a scheduled call without a price but with a no-show fee counts
    // as charged, and keeps the taller header with the larger picture.
    const isEntirelyFree = !isCharged(charge);
    const other = otherMedium[type];
    // The last argument is true only if the consent is given here and no pre-call steps are left
    // to show.
    const buttonText = getFooterButtonText(t, type, asksForConsent && widgetState.preCallSteps.length === 0);

    function switchMedium() {
      // Group calls have no counterpart. The picker is hidden for them, and also if the expert's
      // conversation types lack the other medium.
      if (!other) return;
      // Named after the medium being switched to: from a phone call the user opts into video, from
      // a video call out of it.
      const choice = isByPhone ? 'videoOptIn' : 'videoOptOut';
      onAnalyticsEvent(buildEventData({ eventAction: `contactInformation - ${choice}` }));
      dispatch(setSelectedExpert(expert, other));
    }

    // Reads the ref at the moment of the press, so typing needs no render of this step. A missing
    // field becomes an empty string. The values are dispatched before moving on, so that they are
    // in the state for the steps that follow. The hook's cleanup may dispatch changed values once
    // more, which repeats the same values.
    function goOn(tap: unknown) {
      const { name = '', email = '', phone = '' } = contact.current;
      // Dispatch an empty value too, or a number that the service has refused would be sent again.
      if (type !== ConversationType.videoNow) dispatch(setPhoneInputValue(phone));
      dispatch(setNameInputValue(name));
      dispatch(setEmailInputValue(email));
      goToNextStep(tap);
    }

    // The button needs valid entries and, if the consent is asked for here, the agreement too. The
    // hint to press it appears for phone calls only and depends on the entries alone, so it can
    // show while the agreement is still missing.
    return (
      <FormStep testID={testIds.root}>
        <ScrollView keyboardShouldPersistTaps="handled">
          <FormStepHero
            style={[styles.hero, { minHeight: isEntirelyFree ? 170 : 213 }]}
            title={t('yourInformation', { defaultValue: 'Your Information' })}
            icon={
              <Avatar
                testID={testIds.avatar}
                src={expert.image?.url}
                size={isEntirelyFree ? 50 : 86}
                nameLabel={expert.name}
              />
            }
            subTitle={
              <>
                <Price expert={expert} />
                {charge.noShowFee ? (
                  <Text style={styles.fee}>
                    {t('noShowFee', {
                      defaultValue: '{{fee}} No-Show Fee',
                      fee: formatPrice(charge.noShowFee),
                    })}
                  </Text>
                ) : null}
              </>
            }
          />
          <DialogContent style={styles.content}>
            {other && conversationTypes.includes(other) && (
              <CommunicationMethodPicker currentMethod={isByPhone ? 'Phone' : 'Video'} onChange={switchMedium} />
            )}
            <View style={styles.fields}>
              <ContactInfoInput
                contactRef={contact}
                onValidChange={setIsValid}
                isPhoneRequired={isByPhone}
                isPhoneOptional={type === ConversationType.scheduleVideo}
                phoneHelperText={
                  isByPhone
                    ? t('phoneWillBeCalled', {
                        defaultValue:
                          'You will be called on this number, but your number will not be shared with the expert.',
                      })
                    : t('phoneWillGetTexts', {
                        defaultValue:
                          'You will receive reminders and a link to join your call at this number (optional).',
                      })
                }
              />
            </View>
            <Text style={styles.note}>
              {isByPhone
                ? t('willBeConnectedPhone', {
                    defaultValue: 'You will be connected to {{expertName}} via phone',
                    expertName: expert.name,
                  })
                : t('dataRatesNote', { defaultValue: 'Data rates may apply' })}
            </Text>
            {isByPhone && isValid && (
              <Text style={styles.note}>
                {t('greatPressButton', {
                  defaultValue: 'Great! If this looks right, just press {{buttonText}}',
                  buttonText,
                })}
              </Text>
            )}
          </DialogContent>
        </ScrollView>
        {asksForConsent && (
          <Consent
            buttonText={buttonText}
            doesAgree={agreed}
            onDoesAgreeChange={setAgreed}
            type={consentType}
            termsOfServiceText={options.termsOfServiceText}
            termsOfServiceLink={options.termsOfServiceLink}
          />
        )}
        <DialogFooter
          steps={steps}
          currentStep={currentStep}
          onStepIndicatorPress={goToStepAtIndex}
          buttonTitle={buttonText}
          disabled={!isValid || (asksForConsent && !agreed)}
          onButtonPress={goOn}
        />
      </FormStep>
    );
  },
  { testIds },
);

/**
 * Picks one of three displays, in this order: a free call, a discounted rate, the ordinary cost.
 */
function Price({ expert }: { expert: ExpertStepProps['widgetState']['expertiseSourceData'] }) {
  const { t, formatPrice } = useTranslation();
  const styles = useStyles();
  const { rate, description } = useDiscountedRate(expert);
  // Matches an explicit 0 only. An expert without pricing falls through to the texts below,
  // although the charge above counts a missing price as 0. The no-show fee is shown separately, so
  // it can stand beneath this text.
  if (expert.pricing?.costPerMinute === 0)
    return <Text style={styles.price}>{t('freeExclamation', { defaultValue: 'FREE!' })}</Text>;
  // The description is shown only together with a rate.
  if (!rate)
    return <Text style={styles.price}>{metadataToCostString({ expertiseSource: expert, t, formatPrice })}</Text>;
  return (
    <View style={styles.discount}>
      {rate}
      {description}
    </View>
  );
}

const useStyles = makeStyles(({ palette, spacing, typography }) => ({
  hero: { backgroundColor: palette.grey[100], borderBottomWidth: 1, borderColor: palette.divider },
  price: { ...typography.body, ...typography.fontWeightBold, color: palette.primary.main, textAlign: 'center' },
  fee: { ...typography.body, color: palette.black.main, textAlign: 'center' },
  discount: { alignItems: 'center', gap: spacing(1) },
  content: { paddingTop: spacing(2) },
  fields: { marginTop: spacing(2) },
  note: { ...typography.body, color: palette.black[500], textAlign: 'center', marginBottom: spacing(1) },
}));
