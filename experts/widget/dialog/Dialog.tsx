/*
 * Shows the booking dialog over the full screen and animates its opening and closing.
 * `ConnectFormDialog` chooses between a spinner and its children, `Dialog` maps the state to
 * mounted and visible, and `DialogModal` draws the frame inside the provider whose controls it
 * reads. While the state is anything but `unmounted` the tree stays in place, which leaves time
 * for the closing animation.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, KeyboardAvoidingView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { onNativeDriver } from '@/platform/views/animation';
import { FullScreenDialog } from '@/platform/views/fullScreenDialog';
import { ErrorBoundary, useAnalyticsContext } from '../analytics';
import { makeStyles } from '../theme';
import { ActivityIndicator } from './ActivityIndicator';
import { DialogHeader } from './DialogHeader';
import { DialogProvider, useDialogControls } from './dialogControls';
import { DialogErrorContent } from './ErrorStep';
import { DialogState } from './useOpenCloseDialog';

const testIds = { wrapper: 'connect-widget-form-wrapper', loading: 'connect-widget-dialog-loading' };

/** Runs from 0 to 1 as the dialog zooms in, and back. It stays shown until it has zoomed out. */
function useZoom(isVisible: boolean) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isZoomedOut, setIsZoomedOut] = useState(true);
  useEffect(() => {
    // Cleared on opening too, so that when `isVisible` later turns false the dialog is still shown
    // in that very render and can zoom out.
    setIsZoomedOut(false);
    const animation = Animated.timing(progress, { toValue: isVisible ? 1 : 0, duration: 250, ...onNativeDriver });
    // A stopped animation reports `finished` as false. If the dialog is reopened while it zooms
    // out, the interrupted run therefore cannot hide it.
    animation.start(({ finished }) => finished && setIsZoomedOut(!isVisible));
    return animation.stop;
  }, [progress, isVisible]);
  // Halfway through, at 0.5, the scale is 0.925 and the opacity 0.5.
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.85, 1] });
  return { isShown: isVisible || !isZoomedOut, style: { opacity: progress, transform: [{ scale }] } };
}

function DialogModal({ isVisible, children }: { isVisible: boolean; children: ReactNode }) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const zoom = useZoom(isVisible);
  const { onAnalyticsEvent } = useAnalyticsContext();
  const { closeDialog, onBack, showClose } = useDialogControls();
  // A system request to close, such as Android's back button, goes to `onBack`, while the header's
  // button calls `closeDialog`. The header lies outside the error boundary, so it remains usable
  // when the content fails to render.
  return (
    <FullScreenDialog isShown={zoom.isShown} onRequestClose={onBack}>
      <Animated.View style={[styles.modal, zoom.style]}>
        <KeyboardAvoidingView behavior="padding" style={styles.fill}>
          <View style={[styles.content, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
            {showClose && <DialogHeader onClose={closeDialog} />}
            <ErrorBoundary onAnalyticsEvent={onAnalyticsEvent} errorContent={<DialogErrorContent />}>
              {children}
            </ErrorBoundary>
          </View>
        </KeyboardAvoidingView>
      </Animated.View>
    </FullScreenDialog>
  );
}

type Props = { state: DialogState; onClose: () => void; children: ReactNode };

function Dialog({ state, onClose, children }: Props) {
  // Returning nothing here discards the state of the whole content, so the next opening starts
  // afresh.
  if (state === DialogState.unmounted) return null;
  const isOpen = state === DialogState.mountedVisible;
  return (
    <DialogProvider isOpen={isOpen} onClose={onClose}>
      <DialogModal isVisible={isOpen}>{children}</DialogModal>
    </DialogProvider>
  );
}

type ConnectFormDialogProps = Props & { showLoadingIndicator: boolean };

/** The dialog of all bookings. */
export const ConnectFormDialog = Object.assign(
  ({ state, onClose, showLoadingIndicator, children }: ConnectFormDialogProps) => {
    const styles = useStyles();
    // The spinner takes the place of the children, so they are unmounted while it shows and lose
    // any state of their own.
    return (
      <Dialog state={state} onClose={onClose}>
        <View testID={testIds.wrapper} style={styles.fill}>
          {showLoadingIndicator ? (
            <View testID={testIds.loading} style={styles.loading}>
              <ActivityIndicator size="large" />
            </View>
          ) : (
            children
          )}
        </View>
      </Dialog>
    );
  },
  { testIds },
);

const useStyles = makeStyles(({ palette }) => ({
  modal: { height: '100%' },
  fill: { flex: 1 },
  content: { flex: 1, backgroundColor: palette.common.white },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
}));
