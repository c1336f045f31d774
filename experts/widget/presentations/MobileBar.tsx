/*
 * Draws a bar along the bottom edge with a title, a connect button and the expert's avatar, or
 * just a launcher once the user has closed it. One stored flag decides between the two: the close
 * button clears it and the launcher sets it. The button's label and its action both come from
 * `presentationProps` and are derived from the same props, so a label that offers another check
 * goes with a press that reloads.
 */
import { Text, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { MOBILE_BAR_SHOWING, useStorage } from '../analytics';
import { Avatar, Close, getExpertBioData } from '../display';
import { useTranslation } from '../text';
import { Button, makeStyles } from '../theme';
import { ConnectIcon } from './ConnectIcon';
import {
  DEFAULT_FLYOUT_CONTEXT,
  getWidgetButtonText,
  type PresentationProps,
  pressActionOf,
} from './presentationProps';

const testIds = {
  bar: 'mobile-bar-bar',
  title: 'mobile-bar-title',
  button: 'mobile-bar-button',
  avatar: 'mobile-bar-avatar',
  closeButton: 'mobile-bar-close-button',
  connectIcon: 'mobile-bar-connectIcon',
};

/** A bar at the bottom edge, which the user can shrink to a launcher. */
export const MobileBar = Object.assign(
  (props: PresentationProps) => {
    // All hooks run before the branch on `isShowing`, so their order stays the same when the user
    // switches between bar and launcher.
    const { t } = useTranslation();
    const styles = useStyles();
    const [isShowing, setIsShowing] = useStorage(MOBILE_BAR_SHOWING);
    const expert = props.widgetState.expertiseSourceData;
    const { avatarUrl } = getExpertBioData(props, expert);
    // An empty `flyoutContext` also falls back to the default, so neither the title nor the
    // launcher's accessibility label is blank.
    const title = props.flyoutContext || DEFAULT_FLYOUT_CONTEXT;
    if (!isShowing)
      return (
        <Touchable
          testID={testIds.connectIcon}
          accessibilityRole="button"
          accessibilityLabel={title}
          onPress={() => setIsShowing(true)}
          style={styles.launcher}
        >
          <ConnectIcon icon={props.icon} />
        </Touchable>
      );
    // The bar is also drawn during the initial load. Its button is then disabled, since
    // `pressActionOf` doesn't look at `loadingInitialData` and a press could start another load.
    return (
      <View testID={testIds.bar} style={styles.bar}>
        <View style={styles.column}>
          <Text testID={testIds.title} style={styles.title}>
            {title}
          </Text>
          <Button
            testID={testIds.button}
            size="small"
            multiLine
            disabled={props.loadingInitialData}
            title={getWidgetButtonText({ ...props, t })}
            onPress={pressActionOf(props)}
          />
        </View>
        <Avatar
          testID={testIds.avatar}
          size={48}
          src={expert ? avatarUrl : undefined}
          available={expert?.online ?? false}
        />
        <Touchable
          testID={testIds.closeButton}
          accessibilityRole="button"
          accessibilityLabel={t('close', { defaultValue: 'Close' })}
          hitSlop={12}
          onPress={() => setIsShowing(false)}
          style={styles.close}
        >
          <Close size={14} color="white" />
        </Touchable>
      </View>
    );
  },
  { testIds },
);

/**
 * The wider `paddingStart` of the bar keeps its content clear of the close button, which is
 * positioned absolutely in the top corner on that side. That button's radius is half its width of
 * 20, which makes it a circle.
 */
const useStyles = makeStyles(({ palette, spacing, typography, zIndex }) => ({
  launcher: {
    position: 'absolute',
    bottom: spacing(3),
    end: spacing(3),
    zIndex: zIndex.floatingWidgetRoot,
  },
  bar: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    zIndex: zIndex.floatingWidgetRoot,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: spacing(1.5),
    padding: spacing(1.5),
    paddingStart: spacing(4),
    borderTopWidth: 1,
    borderColor: palette.divider,
    backgroundColor: 'white',
  },
  column: { alignItems: 'center', flexShrink: 1 },
  title: { ...typography.body, ...typography.fontWeightBold, marginBottom: spacing(1), textAlign: 'center' },
  close: {
    position: 'absolute',
    top: spacing(0.5),
    start: spacing(0.5),
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.grey[600],
  },
}));
