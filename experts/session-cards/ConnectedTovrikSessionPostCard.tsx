/*
 * Turns a bare session id into a post card. ConnectWrapper loads the session and hands its state
 * to the render function, which picks one of three views: a spinner, the card, or a message with a
 * retry button. The card's press opens the booking through openWidget, and the retry button loads
 * again through reloadWidget. The caller's style goes to whichever view is shown.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LinkButton } from '@/common/buttons';
import { Spinner } from '@/common/loading';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors, CoachCategory, P1, Padding } from '@/common/theme';
import { ConnectWrapper } from '../host/ConnectWrapper';
import { WidgetVariant } from '../widget/variants';
import { postCardHeight, TovrikSessionPostCard } from './TovrikSessionPostCard';

const connectedTestIds = {
  loadingIndicator: 'connected-session-post-card-loading-indicator',
  retryButton: 'connected-session-post-card-retry-button',
};

type Props = {
  sessionId: string;
  /** Sent with the widget's analytics events. */
  sourceScreen: string;
  style?: StyleProp<ViewStyle>;
};

/** Loads a group session, shows it as a card and opens its booking. */
export const ConnectedTovrikSessionPostCard = ({ sessionId, sourceScreen, style }: Props) => (
  <ConnectWrapper
    // The service finds a session by its id, whichever of its accounts has it.
    category={CoachCategory.Nutrition}
    groupSessionIdFilter={sessionId}
    sourceScreen={sourceScreen}
    variant={WidgetVariant.transparent}
    render={({ loadingInitialData, error, widgetState: { groupSession }, openWidget, reloadWidget }) => {
      // Loading is tested first, so neither a session nor an error shows while the initial data is
      // on its way.
      if (loadingInitialData) {
        return (
          <View style={[styles.placeholder, style]}>
            <Spinner testID={connectedTestIds.loadingIndicator} />
          </View>
        );
      }
      // A session wins over an error: if both are set, the card stays and the error isn't shown
      // here.
      if (groupSession) return <TovrikSessionPostCard session={groupSession} onPress={openWidget} style={style} />;
      // With no session, the error alone tells the two cases apart: set means that the load
      // failed, unset means that the service answered without a session.
      return <MissingSession hasFailed={Boolean(error)} onRetry={reloadWidget} style={style} />;
    }}
  />
);

type MissingProps = Pick<Props, 'style'> & { hasFailed: boolean; onRetry: () => void };

/** Shown for a session that has failed to load or was cancelled. */
function MissingSession({ hasFailed, onRetry, style }: MissingProps) {
  // Only a failure is announced as an alert. A session that is gone is an ordinary answer and
  // appears as plain text, though both cases offer the retry button.
  const { formatMessage } = useIntl();
  return (
    <View
      accessible
      role={hasFailed ? 'alert' : undefined}
      accessibilityLiveRegion={hasFailed ? 'assertive' : undefined}
      style={[styles.placeholder, style]}
    >
      <P1 style={styles.text}>
        {hasFailed
          ? formatMessage({ id: 'UkbSJR', defaultMessage: 'There was an error loading the session.' })
          : formatMessage({
              id: '9501d3ee3433d259f7d8f448006022f7',
              defaultMessage: 'This session is no longer available.',
            })}
      </P1>
      <LinkButton
        testID={connectedTestIds.retryButton}
        accessibilityRole="button"
        title={formatMessage({ id: '62nsdy', defaultMessage: 'Retry' })}
        onPress={onRetry}
      />
    </View>
  );
}

/**
 * The placeholder takes the height of the real card, 170, so the post keeps its layout when the
 * spinner gives way to the card or to the message.
 */
const styles = StyleSheet.create({
  placeholder: {
    width: '100%',
    height: postCardHeight,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Padding.standard,
    borderRadius: 8,
    backgroundColor: AppColors.tableCellGrey,
  },
  text: { textAlign: 'center' },
});
