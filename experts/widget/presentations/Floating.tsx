/*
 * Puts a launcher in the page's corner that opens and closes a flyout with the expert and a
 * connect button, or hands the same props to `MobileBar` when the window is small. `Floating`
 * renders nothing during the initial load and otherwise makes this choice on each render, so
 * resizing the window can swap one for the other. The launcher, the close button and a connect
 * press with an expert all go through the `toggle` of `useFlyout`. Its stored flag says whether
 * the flyout is open, and local state keeps the flyout mounted until it has faded out.
 */
import { useEffect, useState } from 'react';
import { Animated, Text, useWindowDimensions, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { onNativeDriver } from '@/platform/views/animation';
import { experimentIds, FLOATING_WIDGET_FLYOUT_OPEN, useABVariant, useStorage } from '../analytics';
import { Close, getExpertBioData, MiniBio } from '../display';
import { isWidgetStateWithExpertiseSource } from '../state';
import { useTranslation } from '../text';
import { Button, makeStyles } from '../theme';
import { ConnectIcon } from './ConnectIcon';
import { ExpertPrice } from './ExpertPrice';
import { MobileBar } from './MobileBar';
import { DEFAULT_FLYOUT_CONTEXT, getWidgetButtonText, type PresentationProps } from './presentationProps';

const testIds = {
  connect: 'expert-connect-button',
  flyout: 'flyout',
  flyoutClose: 'flyout-close',
  flyoutContext: 'flyout-context',
  icon: 'floating-icon',
  cost: 'floating-cost-per-minute',
};

/**
 * A window of 600 by 500 gets the bar because both sides are under 640, while 600 by 800 gets the
 * launcher. Below a width of 480 the height doesn't matter.
 */
function useMobileBar() {
  const { width, height } = useWindowDimensions();
  return width < 480 || (width < 640 && height < 640);
}

/** Whether the flyout is open, which is remembered, and its opacity while it fades. */
function useFlyout() {
  const [isOpen, setIsOpen] = useStorage(FLOATING_WIDGET_FLYOUT_OPEN);
  const [isFading, setIsFading] = useState(false);
  // The initialiser function creates one animated value that survives re-renders. It starts at 0,
  // so a flyout that is remembered as open fades in on mount.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isOpen ? 1 : 0,
      duration: 400,
      easing: linear,
      ...onNativeDriver,
    });
    // A fade that is cut short reports `finished` as false, so a quick second press leaves the
    // flyout mounted for the opposite fade. After closing, clearing `isFading` here is what
    // unmounts the flyout.
    fade.start(({ finished }) => finished && setIsFading(false));
    return fade.stop;
  }, [opacity, isOpen]);
  function toggle() {
    // Without this, `isShown` would turn false as soon as the flag does, and the flyout would
    // vanish instead of fading out.
    setIsFading(true);
    setIsOpen((current) => !current);
  }
  return { isShown: isOpen || isFading, opacity, toggle };
}

const linear = (progress: number) => progress;

export function FlyoutWithLauncher(props: PresentationProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const flyout = useFlyout();
  const showsPrice = useABVariant(experimentIds.priceInFloatingWidget) === '1';
  const { widgetState, onConnectPress, onReloadData } = props;
  const expert = widgetState.expertiseSourceData;
  // `MiniBio` takes the picture as an `image` object, so the URL is split off here and wrapped
  // again below, or passed as null if there is none.
  const { avatarUrl, ...shown } = getExpertBioData(props, expert);
  const title = props.flyoutContext || DEFAULT_FLYOUT_CONTEXT;

  // Without an expert the press only reloads, and the flyout stays open to show the outcome. With
  // one it connects and then closes the flyout.
  function connect() {
    if (!isWidgetStateWithExpertiseSource(widgetState)) return onReloadData();
    onConnectPress();
    flyout.toggle();
  }

  return (
    <View style={styles.corner}>
      {flyout.isShown && (
        <Animated.View testID={testIds.flyout} style={[styles.flyout, { opacity: flyout.opacity }]}>
          <Touchable
            testID={testIds.flyoutClose}
            accessibilityRole="button"
            accessibilityLabel={t('close', { defaultValue: 'Close' })}
            hitSlop={12}
            onPress={flyout.toggle}
            style={styles.close}
          >
            <Close size={20} />
          </Touchable>
          <Text testID={testIds.flyoutContext} style={styles.title}>
            {title}
          </Text>
          {expert ? (
            <MiniBio
              showConversationTypes
              expertiseSourceData={{
                ...shown,
                image: avatarUrl ? { url: avatarUrl } : null,
                available: expert.available,
              }}
            />
          ) : (
            <View style={styles.gap} />
          )}
          {showsPrice && expert && <ExpertPrice testID={testIds.cost} expert={expert} />}
          <Button
            testID={testIds.connect}
            size="small"
            fullWidth
            multiLine
            title={getWidgetButtonText({ ...props, t })}
            onPress={connect}
          />
        </Animated.View>
      )}
      <Touchable testID={testIds.icon} accessibilityRole="button" accessibilityLabel={title} onPress={flyout.toggle}>
        <ConnectIcon icon={props.icon} />
      </Touchable>
    </View>
  );
}

/** A launcher in the page's corner with a flyout, or a bar in a small window. */
export const Floating = Object.assign(
  (props: PresentationProps) => {
    // The hook has to run before the early return, because React needs the same hooks in the same
    // order on each render.
    const isSmall = useMobileBar();
    if (props.loadingInitialData) return null;
    return isSmall ? <MobileBar {...props} /> : <FlyoutWithLauncher {...props} />;
  },
  { testIds },
);

/**
 * `end` follows the writing direction, so the corner is at the right in left-to-right layouts. The
 * close button comes before the title in the tree and needs its `zIndex` to stay above it.
 */
const useStyles = makeStyles(({ shape, spacing, typography, zIndex }) => ({
  corner: {
    position: 'absolute',
    bottom: spacing(3),
    end: spacing(3),
    zIndex: zIndex.floatingWidgetRoot,
    alignItems: 'flex-end',
  },
  flyout: {
    ...shape.boxShadow,
    width: 300,
    padding: spacing(2),
    marginBottom: spacing(2),
    borderRadius: shape.borderRadius.medium,
  },
  close: { position: 'absolute', top: spacing(1), end: spacing(1), zIndex: 1 },
  title: { ...typography.body, ...typography.fontWeightBold, textAlign: 'center', marginHorizontal: spacing(2) },
  gap: { height: spacing(3) },
}));
