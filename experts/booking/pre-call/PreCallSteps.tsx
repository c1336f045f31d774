/*
 * Shows the pages an expert wants read before a call as a grid of buttons, with a drawer that
 * displays an opened page and a button that continues the booking. `usePreCallSteps` owns the
 * list, the loading state and the current page; this component only adds which page the user has
 * closed. A press goes to `openStep`, which marks the step as completed and may set a new page,
 * and that makes the drawer open. The continue button works once all steps are completed.
 */
import { useCallback, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { WebPage } from '@/platform/views/webPage';
import { ActivityIndicator, DialogContent, FormStep, FormStepTitle, useDialogControls } from '../../widget/dialog';
import { AnimatedDrawer } from '../../widget/popover';
import { useTranslation } from '../../widget/text';
import { Button, makeStyles, OutlinedButton } from '../../widget/theme';
import { CheckComplete, ConfettiHero } from '../drawings';
import { getFooterButtonText } from '../payment/footerButtonText';
import type { StepProps } from '../stepProps';
import { type ListedStep, type OpenPage, usePreCallSteps } from './usePreCallSteps';

const testIds = {
  root: 'connect-widget-pre-call-steps-root',
  stepLinkButton: 'connect-widget-pre-call-step-link',
  nextButton: 'connect-widget-pre-call-steps-next-button',
  closeFrameButton: 'connect-widget-pre-call-steps-close-frame',
};

type Props = Pick<StepProps, 'widgetState' | 'goToNextStep'>;

/**
 * `Object.assign` puts the ids on the component, so that tests can find its parts through
 * `PreCallSteps.testIds`.
 */
export const PreCallSteps = Object.assign(
  ({ widgetState, goToNextStep }: Props) => {
    const { t } = useTranslation();
    const styles = useStyles();
    // The hook copies the steps into its state on the first render, so a later change of
    // `widgetState.preCallSteps` doesn't alter the list.
    const { steps, isLoading, page, openStep } = usePreCallSteps(widgetState.preCallSteps);
    // Holds the page object that was closed, not a flag. `openStep` makes a new object each time,
    // so opening the same link again differs from the closed one and shows the drawer without any
    // reset.
    const [closedPage, setClosedPage] = useState<OpenPage>();
    const isPageShown = page !== undefined && page !== closedPage;
    // The page itself stays set after closing, so the drawer still has its content to render while
    // it is being hidden.
    const closePage = useCallback(() => setClosedPage(page), [page]);
    // The close handler is handed over only while a page is shown; otherwise these controls would
    // close a page that isn't there.
    useDialogControls(isPageShown, isPageShown ? closePage : undefined);
    // The list gives way to a spinner while the session is fetched, so no other step can be
    // pressed meanwhile. `every` is true for an empty list, so without steps the user can continue
    // at once. `page` is undefined until a step first opens one in the drawer, hence the check
    // around `WebPage`.
    return (
      <FormStep testID={testIds.root}>
        <ScrollView>
          <View style={styles.hero}>
            <ConfettiHero />
            <FormStepTitle>{t('success', { defaultValue: 'Success!' })}</FormStepTitle>
          </View>
          <DialogContent>
            <Text style={styles.request}>
              {t('reviewRequested', {
                defaultValue: 'Your expert has requested you review each of the following items before continuing:',
              })}
            </Text>
            {isLoading ? (
              <ActivityIndicator size="large" />
            ) : (
              <View style={styles.steps}>
                {steps.map((step) => (
                  <PreCallStepLink key={step.id} step={step} openStep={openStep} />
                ))}
              </View>
            )}
          </DialogContent>
        </ScrollView>
        <View style={styles.footer}>
          <Button
            testID={testIds.nextButton}
            title={getFooterButtonText(t, widgetState.selectedConversationType, true)}
            disabled={!steps.every(({ completed }) => completed)}
            onPress={goToNextStep}
          />
        </View>
        <AnimatedDrawer showPopover={isPageShown}>
          {page && (
            <WebPage
              isIsolated
              source={{ uri: page.link }}
              title={page.title}
              scriptBeforeContent={page.script}
              loading={<ActivityIndicator size="large" style={styles.loading} />}
            />
          )}
          <View style={styles.footer}>
            <Button
              testID={testIds.closeFrameButton}
              title={t('close', { defaultValue: 'Close' })}
              onPress={closePage}
            />
          </View>
        </AnimatedDrawer>
      </FormStep>
    );
  },
  { testIds },
);

type LinkProps = { step: ListedStep; openStep: (step: ListedStep) => void };

/**
 * A completed step stays pressable. Pressing it again opens its page anew, and on a phone fetches
 * the session again if the link is on a host that has one.
 */
function PreCallStepLink({ step, openStep }: LinkProps) {
  const styles = useStyles();
  return (
    <View style={styles.step}>
      <OutlinedButton
        testID={testIds.stepLinkButton}
        title={step.title}
        aria-pressed={step.completed}
        onPress={() => openStep(step)}
        buttonStyle={styles.stepButton}
        textStyle={styles.stepText}
      />
      {step.completed && (
        <View style={styles.check}>
          <CheckComplete size={24} />
        </View>
      )}
    </View>
  );
}

/**
 * Steps of 50% width in a wrapping row make two columns. The radius of 12 is half the check mark's
 * size of 24, which makes its white background a circle.
 */
const useStyles = makeStyles(({ Dialog_padding, palette, spacing, typography }) => ({
  hero: { height: 150, overflow: 'hidden' },
  request: { ...typography.body2, color: palette.black.main, textAlign: 'center', marginBottom: spacing(2.5) },
  steps: { flexDirection: 'row', flexWrap: 'wrap' },
  step: { width: '50%', padding: spacing(1) },
  stepButton: { minHeight: 100, borderColor: palette.grey[500] },
  stepText: { color: palette.common.black },
  check: { position: 'absolute', top: 0, end: 0, borderRadius: 12, backgroundColor: 'white' },
  footer: { padding: Dialog_padding / 2, borderTopWidth: 1, borderColor: palette.divider, backgroundColor: 'white' },
  loading: { flex: 1 },
}));
