/*
 * Shows one group session and collects the name, email and phone of a user who wants a spot in it.
 * The session is parsed for display, and the clock and the number of open spots decide whether the
 * body offers the contact form or a notice that the call has ended or is full. Typed values stay
 * in a ref until the next button is pressed; then they are dispatched to the widget state and the
 * wizard moves on. The expert's bio and the discount details open over the step, each driven by
 * its own boolean.
 */
import { useContext, useEffect, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { buildErrorData, useAnalyticsContext } from '../../widget/analytics';
import { DialogContent, FormStep, type WizardState } from '../../widget/dialog';
import { WidgetContext } from '../../widget/display';
import { ContactInfoInput } from '../../widget/inputs';
import { AnimatedDrawer, ExpertBioPopover } from '../../widget/popover';
import {
  type GroupSession,
  setEmailInputValue,
  setGroupCallConversationType,
  setNameInputValue,
  setPhoneInputValue,
} from '../../widget/state';
import { stepsLabel, useTranslation } from '../../widget/text';
import { Button, makeStyles } from '../../widget/theme';
import { useContactEntry } from '../contact/useContactEntry';
import { DiscountDetails, MoneyBackGuarantee } from '../prices';
import type { BookingProps } from '../stepProps';
import { GroupNoShowFeeNotice } from './GroupNoShowFeeNotice';
import { GroupSessionBasicInfo } from './GroupSessionBasicInfo';
import { GroupSessionImage } from './GroupSessionImage';
import { hasEnded, parseGroupSession, spotsAvailableText } from './groupSession';
import { MediaVideo } from './MediaVideo';
import { SeriesSchedule, seriesTestIds } from './SeriesSchedule';
import { WidgetGroupSessionCost } from './WidgetGroupSessionCost';

/**
 * The ids of the schedule rows are merged in, so that they can be reached through
 * `GroupCallDetails.testIds` as well.
 */
const testIds = {
  ...seriesTestIds,
  groupCallSpots: 'group-call-spots',
  groupCallFull: 'group-call-full-text',
  groupCallEnded: 'group-call-ended-text',
  nextButton: 'group-call-next-step-button',
  mediaVideo: 'group-call-media-video',
};

type Props = BookingProps & Pick<WizardState, 'goToNextStep'> & { session: GroupSession };

/** The first step: the details of a session, and the user's contact details. */
export const GroupCallDetails = Object.assign(
  ({ session, widgetState, dispatch, goToNextStep }: Props) => {
    const translation = useTranslation();
    const { t } = translation;
    const styles = useStyles();
    const { shouldOpenToReviews } = useContext(WidgetContext);
    const [isBioOpen, setIsBioOpen] = useState(false);
    const [isDiscountOpen, setIsDiscountOpen] = useState(false);
    // Starts as false, so the next button stays disabled until ContactInfoInput reports valid
    // input through `onValidChange`.
    const [isContactValid, setIsContactValid] = useState(false);
    // ContactInfoInput receives this as `contactRef`, and `goOn` reads `contact.current` when the
    // button is pressed, so the typed values need no second copy in this component's state.
    const contact = useContactEntry({ widgetState, dispatch });
    // Opens the bio on arrival if the context asks for it. The effect runs on mount and when the
    // flag changes, so once the user closes the popover, later renders leave it closed.
    useEffect(() => {
      if (shouldOpenToReviews) setIsBioOpen(true);
    }, [shouldOpenToReviews]);

    const { title, description, expert, intendedDuration, imageUrl, videoUrl, openSpots, pricing } = session;
    const parsed = parseGroupSession(session, translation);
    // Compared with the clock at each render and not on a timer: a session that ends while the
    // step is open switches to the ended notice at the next render.
    const isOver = hasEnded(session, new Date());
    // Decides whether the discount drawer is rendered at all. Without a description, setting
    // `isDiscountOpen` has no visible effect.
    const discountDescription = pricing?.discount?.description;

    // Saves the contact details before leaving, because the registration step reads them from
    // `widgetState` and can't see the ref.
    function goOn() {
      // Fields that were never filled in become empty strings. A contact that holds just an email
      // gives '' for name and phone, and dispatching those replaces whatever an earlier visit to
      // this step had stored.
      const { name = '', email = '', phone = '' } = contact.current;
      dispatch(setGroupCallConversationType());
      // Dispatch an empty value too, or a number that the service has refused would be sent again.
      dispatch(setPhoneInputValue(phone));
      dispatch(setNameInputValue(name));
      dispatch(setEmailInputValue(email));
      // Comes last, so that the contact details have been dispatched before the next step needs
      // them.
      goToNextStep();
    }

    // The bio popover stays mounted and is opened by passing the expert and closed by passing
    // null. Its action buttons are hidden, which is why `onSelectConversationType` can do nothing.
    // The money-back guarantee needs a total cost other than zero, so a free session doesn't show
    // it.
    return (
      <FormStep>
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroll}>
          <GroupSessionImage imageUrl={imageUrl} expert={expert} />
          <DialogContent style={styles.content}>
            <GroupSessionBasicInfo
              {...{ title, description, expert, intendedDuration }}
              isSeries={parsed.isSeries}
              formattedDate={parsed.formattedDate}
              onRatingsPress={() => setIsBioOpen(true)}
            />
            {isOver ? (
              <Text testID={testIds.groupCallEnded} style={styles.notice}>
                {t('callAlreadyEnded', { defaultValue: 'This call has already ended' })}
              </Text>
            ) : (
              <>
                {videoUrl && <SessionVideo sessionId={session.id} src={videoUrl} />}
                {parsed.isSeries && <SeriesSchedule parts={parsed.allParts} />}
                <Text testID={testIds.groupCallSpots} style={styles.spots}>
                  {spotsAvailableText(openSpots, t)}
                </Text>
                {pricing?.noShowFee ? (
                  <GroupNoShowFeeNotice fee={pricing.noShowFee} isSeries={parsed.isSeries} />
                ) : null}
                {openSpots && openSpots > 0 ? (
                  <View>
                    <ContactInfoInput
                      contactRef={contact}
                      onValidChange={setIsContactValid}
                      isPhoneOptional
                      phoneHelperText={t('phoneNumberOptional', {
                        defaultValue: 'Phone number is optional and used only for notifications about this session',
                      })}
                    />
                  </View>
                ) : (
                  <Text testID={testIds.groupCallFull} style={styles.notice}>
                    {t('callAlreadyFull', {
                      defaultValue: 'This call is already full.  Check back later or try a different date',
                    })}
                  </Text>
                )}
              </>
            )}
          </DialogContent>
        </ScrollView>
        {!isOver && openSpots !== 0 && (
          <View style={styles.footer}>
            {widgetState.moneyBackGuarantee && pricing?.totalCost ? <MoneyBackGuarantee /> : null}
            <View style={styles.footerRow}>
              <WidgetGroupSessionCost session={session} onDetailsPress={() => setIsDiscountOpen(true)} />
              <Button
                testID={testIds.nextButton}
                size="large"
                title={stepsLabel(t, 'Next')}
                disabled={!isContactValid}
                onPress={goOn}
                buttonStyle={styles.next}
                textStyle={styles.nextText}
              />
            </View>
          </View>
        )}
        <ExpertBioPopover
          expertiseSourceData={isBioOpen ? expert : null}
          hideActionButtons
          onSelectConversationType={() => {}}
          onClose={() => setIsBioOpen(false)}
        />
        {discountDescription ? (
          <AnimatedDrawer showPopover={isDiscountOpen} contentHeight={30} elastic>
            <DiscountDetails
              description={discountDescription}
              discountComponent={<WidgetGroupSessionCost session={session} />}
              onClose={() => setIsDiscountOpen(false)}
            />
          </AnimatedDrawer>
        ) : null}
      </FormStep>
    );
  },
  { testIds },
);

/** Disappears if it can't be played. */
function SessionVideo({ sessionId, src }: { sessionId: string; src: string }) {
  const styles = useStyles();
  const { onAnalyticsEvent } = useAnalyticsContext();
  // Remembered for as long as this component is mounted, so a player that has failed isn't
  // rendered again by later updates of the step.
  const [hasFailed, setHasFailed] = useState(false);

  function fail() {
    const message = 'Session video failed to load';
    // The reported message ends with the session id while the Error keeps the constant text. For
    // id 42 the message is 'Session video failed to load 42', and the error still reads 'Session
    // video failed to load'.
    onAnalyticsEvent(buildErrorData({ message: `${message} ${sessionId}`, error: new Error(message) }));
    setHasFailed(true);
  }
  return hasFailed ? null : (
    <MediaVideo testID={testIds.mediaVideo} src={src} showControls onError={fail} style={styles.video} />
  );
}

/**
 * `scroll` takes up the free height, which keeps the footer in place below it while the details
 * scroll. In the footer row, `next` takes the width that the cost leaves over.
 */
const useStyles = makeStyles(({ Dialog_padding, palette, shape, spacing, typography }) => ({
  scroll: { flex: 1, borderBottomWidth: 1, borderColor: palette.divider },
  content: { gap: spacing(2), paddingVertical: spacing(2) },
  video: { width: '100%', aspectRatio: shape.mediaAspectRatio },
  spots: { ...typography.subtitle, color: palette.black.main, textAlign: 'center' },
  notice: { ...typography.body2, ...typography.fontWeightBold, color: palette.black.main, textAlign: 'center' },
  footer: { paddingHorizontal: Dialog_padding, paddingVertical: spacing(1.5), gap: spacing(1) },
  footerRow: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  next: { flex: 1, paddingHorizontal: spacing(1) },
  nextText: typography.fontWeightBold,
}));
