/*
 * Draws one widget as a chosen presentation plus a booking dialog, both inside the same theme and
 * analytics providers. State and callbacks come from StatefulConnect and pass through unchanged:
 * the presentation and the booking form get the same props, while the dialog's state, its closing
 * and the reload flag go only to the dialog.
 */
import type { ComponentType, Dispatch } from 'react';
import { AnalyticsProvider } from './analytics';
import { BookingForm } from './BookingForm';
import { ConnectFormDialog, type DialogState } from './dialog';
import { Basic, ExpertCard, Floating, MobileBar, type PresentationProps, Transparent } from './presentations';
import type { KeyProps, WidgetHostProps } from './StatefulConnect';
import type { WidgetAction } from './state';
import { ThemeProvider } from './theme';
import type { WidgetVariant } from './variants';

/**
 * The Record type demands an entry for each variant, so a new one without a presentation fails
 * type checking.
 */
const presentations: Record<WidgetVariant, ComponentType<PresentationProps>> = {
  basic: Basic,
  expertCard: ExpertCard,
  floating: Floating,
  mobileBar: MobileBar,
  transparent: Transparent,
};

type Props = PresentationProps &
  Pick<WidgetHostProps, 'variant' | 'primaryColor' | 'consentType' | 'questions' | 'skipInitialQuestion'> &
  Pick<KeyProps, 'groupSessionIdFilter'> & {
    dispatch: Dispatch<WidgetAction>;
    dialogState: DialogState;
    closeDialog: () => void;
    /** True while the data is loaded again after a booking. Only the dialog waits for it. */
    isReloading: boolean;
  };

/** The widget's presentation, and its booking dialog. */
export function ConnectFrame({
  variant = 'basic',
  primaryColor,
  dialogState,
  closeDialog,
  isReloading,
  ...props
}: Props) {
  const { widgetState, loadingInitialData } = props;
  // A host that isn't type-checked may pass anything.
  const Presentation = Object.hasOwn(presentations, variant) ? presentations[variant] : Basic;
  // An id that is undefined vanishes when AnalyticsProvider turns the metadata into JSON. With an
  // expert but no group session, a record gets only expertId from here and keeps any
  // groupSessionId of its own.
  const metadata = { groupSessionId: widgetState.groupSession?.id, expertId: widgetState.expertiseSourceData?.id };
  return (
    <ThemeProvider primaryColor={primaryColor}>
      <AnalyticsProvider metadata={metadata}>
        <Presentation {...props} />
        <ConnectFormDialog
          state={dialogState}
          onClose={closeDialog}
          showLoadingIndicator={loadingInitialData || isReloading}
        >
          <BookingForm {...props} />
        </ConnectFormDialog>
      </AnalyticsProvider>
    </ThemeProvider>
  );
}
