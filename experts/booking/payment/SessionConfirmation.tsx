/*
 * Lays out the last look at a booking: a scrolling summary, with the consent and the footer fixed
 * below it. The one piece of state is whether the user agrees, which `Consent` sets and the
 * footer's button waits for. Both get the same button text, so that the consent's wording names
 * the button that is really there.
 */
import { type ComponentProps, type ComponentType, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { DialogFooter, FormStep, type WizardState } from '../../widget/dialog';
import type { WidgetState } from '../../widget/state';
import { useTranslation } from '../../widget/text';
import { makeStyles } from '../../widget/theme';
import { MoneyBackGuarantee } from '../prices';
import type { ConsentProps } from '../stepProps';
import { Consent } from './Consent';
import { getFooterButtonText } from './footerButtonText';

/**
 * A replacement footer receives the same props as the default one, and has to respect `disabled`
 * itself.
 */
export type FooterProps = Omit<ComponentProps<typeof DialogFooter>, 'hidden'>;

/** What the user is about to buy. */
export type LayoutOptions = {
  priceHeader: string;
  /**
   * An empty string counts as absent, so no blank line is drawn.
   */
  priceSubtitle?: ReactNode;
  /**
   * Hides the guarantee even if the widget's state grants it.
   */
  hideMoneyBackGuarantee?: boolean;
  itemTitle: string;
  /** Its lines are joined with line breaks. */
  itemDescription: string;
  /**
   * Titles serve as React keys, so they must differ within one list.
   */
  disclaimers: { title: string; message: string }[];
  /** Replaces the wizard's footer. */
  footerComponent?: ComponentType<FooterProps>;
};

export type SessionConfirmationProps = Pick<WizardState, 'steps' | 'currentStep' | 'goToStepAtIndex'> &
  ConsentProps & {
    widgetState: WidgetState;
    layoutOptions: LayoutOptions;
    /**
     * Adds to the missing consent as a reason to disable the button; it can't enable the button on
     * its own.
     */
    isSubmitDisabled?: boolean;
    onSubmitPress: FooterProps['onButtonPress'];
    children?: ReactNode;
  };

/**
 * Every disclaimer has the same ID, so a query can find several.
 */
const testIds = { priceHeader: 'price-header', priceSubheader: 'price-subheader', disclaimer: 'payment-disclaimer' };

/** The summary of a booking, above the consent and the button that confirms it. */
export const SessionConfirmation = Object.assign(
  ({
    steps,
    currentStep,
    goToStepAtIndex,
    consentType,
    widgetState,
    layoutOptions,
    isSubmitDisabled,
    onSubmitPress,
    children,
  }: SessionConfirmationProps) => {
    const { t } = useTranslation();
    const styles = useStyles();
    // Starts as false whenever the step is mounted, so an explicit consent has to be given again
    // after the user has left the step. An implied one is set right after the first render.
    const [doesAgree, setDoesAgree] = useState(false);
    const { selectedConversationType, preCallSteps, moneyBackGuarantee, options } = widgetState;
    // Without pre-call steps, this is the step that books, so the button says "Connect Now" or
    // "Schedule Now" instead of "Next". A group call reads "Submit" in both cases.
    const buttonText = getFooterButtonText(t, selectedConversationType, preCallSteps.length === 0);
    const { priceHeader, priceSubtitle, hideMoneyBackGuarantee, itemTitle, itemDescription, disclaimers } =
      layoutOptions;
    // The capital letter matters: JSX would take a lowercase name for a built-in element.
    const Footer = layoutOptions.footerComponent ?? DialogFooter;
    // With `handled`, a tap on a control in the summary works while the keyboard is open, instead
    // of merely closing it. The footer is outside the scroll view, so a long summary can't push it
    // out of reach.
    return (
      <FormStep>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <View style={styles.price}>
            <Text role="heading" testID={testIds.priceHeader} style={styles.priceHeader}>
              {priceHeader}
            </Text>
            {priceSubtitle ? (
              <Text testID={testIds.priceSubheader} style={styles.priceSubtitle}>
                {priceSubtitle}
              </Text>
            ) : null}
            {moneyBackGuarantee && !hideMoneyBackGuarantee && <MoneyBackGuarantee />}
          </View>
          <View style={styles.divider} />
          <Text style={styles.text}>
            <Text style={styles.bold}>{itemTitle}</Text>
            {`\n${itemDescription}`}
          </Text>
          <View style={styles.divider} />
          {children}
          {disclaimers.map(({ title, message }) => (
            <Text key={title} testID={testIds.disclaimer} style={styles.disclaimer}>
              <Text style={styles.bold}>{title}</Text>
              {`: ${message}`}
            </Text>
          ))}
        </ScrollView>
        <Consent
          buttonText={buttonText}
          doesAgree={doesAgree}
          onDoesAgreeChange={setDoesAgree}
          type={consentType}
          termsOfServiceText={options.termsOfServiceText}
          termsOfServiceLink={options.termsOfServiceLink}
        />
        <Footer
          steps={steps}
          currentStep={currentStep}
          onStepIndicatorPress={goToStepAtIndex}
          buttonTitle={buttonText}
          onButtonPress={onSubmitPress}
          disabled={isSubmitDisabled || !doesAgree}
        />
      </FormStep>
    );
  },
  { testIds },
);

/**
 * `flexGrow` lets a short summary fill the height of the scroll view.
 */
const useStyles = makeStyles(({ Dialog_padding, palette, spacing, typography }) => ({
  content: {
    flexGrow: 1,
    gap: spacing(1.5),
    paddingHorizontal: Dialog_padding,
    paddingVertical: Dialog_padding / 2,
  },
  price: { alignItems: 'center', gap: spacing(0.5) },
  priceHeader: { ...typography.h2, color: palette.black.main, textAlign: 'center' },
  priceSubtitle: { ...typography.caption, color: palette.grey[800], textAlign: 'center' },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: palette.divider },
  text: { ...typography.body, color: palette.black.main },
  bold: typography.fontWeightBold,
  disclaimer: { ...typography.caption, color: palette.black.main },
}));
