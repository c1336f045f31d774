/*
 * Wraps a screen's content in the brand's background, a status bar and the safe area. ThemedView
 * works out the space for a transparent header and hands it to ThemedViewBase, which nests the
 * background, then the status bar and the inset content. The brand from useAppConfig decides which
 * background appears, while props can replace the gradient's colours but not switch gradients on.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StatusBar, type StatusBarProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppConfig } from '@/common/contexts/appConfig';
import { LinearGradient } from '@/platform/views/gradient';
import { BrandPicture } from './BrandPicture';
import type { Gradient } from './brandTypes';

/**
 * ThemedViewBase never passes withBackgroundImage, so only direct users of ThemedBackground can
 * opt out of the picture.
 */
type BackgroundProps = { gradientColors?: Gradient; withBackgroundImage?: boolean; children?: ReactNode };

export function ThemedBackground({ gradientColors, withBackgroundImage = true, children }: BackgroundProps) {
  const { brand } = useAppConfig();
  // The picture wins over a gradient when the brand enables both. It sits in an absolute layer
  // before the children, so they draw on top, and it takes no touches.
  if (brand.useBackgroundImage && withBackgroundImage)
    return (
      <View style={styles.fill}>
        <View style={StyleSheet.absoluteFill} aria-hidden pointerEvents="none">
          <BrandPicture logo="background-image" style={styles.picture} resizeMode="cover" />
        </View>
        {children}
      </View>
    );
  // The caller's colours come before the theme's dark gradient. Either is used only if the brand
  // enables gradients.
  const gradient = gradientColors ?? brand.theme.colors?.gradients?.dark;
  if (brand.useBackgroundGradients && gradient)
    return (
      <LinearGradient
        style={styles.fill}
        colors={[gradient.start, gradient.end]}
        start={{ x: 0.6, y: -1.5 }}
        end={{ x: 0, y: 1 }}
      >
        {children}
      </LinearGradient>
    );
  // Without a picture or gradient there is no wrapping view, so the children must fill the screen
  // themselves.
  return children;
}

/** Sets the status bar only while its screen is focused. */
export function ThemedStatusBar(props: StatusBarProps) {
  const { brand } = useAppConfig();
  // Screens lower in a stack stay mounted, and React Native merges the props of all mounted status
  // bars, so an unfocused screen must render none.
  if (!useIsFocused()) return null;
  return (
    <StatusBar
      barStyle="dark-content"
      backgroundColor="transparent"
      translucent
      {...brand.components.StatusBar?.defaultProps}
      {...props}
    />
  );
}

type ThemedViewProps = {
  testID?: string;
  style?: StyleProp<ViewStyle>;
  gradientColors?: Gradient;
  children?: ReactNode;
};

export function ThemedViewBase({
  testID,
  style,
  gradientColors,
  headerHeight,
  children,
}: ThemedViewProps & { headerHeight?: number }) {
  return (
    <ThemedBackground gradientColors={gradientColors}>
      <ThemedStatusBar />
      <SafeAreaView
        edges={['top', 'left', 'right']}
        style={[styles.fill, style, { marginTop: headerHeight }]}
        testID={testID}
      >
        {children}
      </SafeAreaView>
    </ThemedBackground>
  );
}

/** Pads its content so that it starts below a transparent header. */
export function ThemedView(props: ThemedViewProps) {
  // The margin is at least 50: an inset of 20 gives 50, one of 59 gives 59.
  const { top } = useSafeAreaInsets();
  return <ThemedViewBase {...props} headerHeight={Math.max(top, 50)} />;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  picture: { width: '100%', height: '100%' },
});
