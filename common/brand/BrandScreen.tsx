/*
 * Provides the frame, header and text of branded screens. Each component takes its styles from the
 * current brand in the app's configuration, and a brand may leave them out, hence the optional
 * chaining.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAppConfig } from '@/common/contexts/appConfig';
import { BrandColors } from './BrandColors';
import { BrandPicture } from './BrandPicture';
import { ThemedBackground, ThemedStatusBar } from './ThemedView';

/**
 * The bottom edge has no inset, so content reaches the end of the screen and has to keep clear of
 * a home indicator itself.
 */
export function BrandScreen({ children }: { children?: ReactNode }) {
  const { brand } = useAppConfig();
  return (
    <View style={[styles.fill, brand.styles.Screen?.container]}>
      <ThemedStatusBar />
      <ThemedBackground>
        <SafeAreaView edges={['top', 'left', 'right']} style={styles.fill}>
          {children}
        </SafeAreaView>
      </ThemedBackground>
    </View>
  );
}

type HeaderProps = {
  useLogo?: boolean;
  title?: string;
  styleTitleView?: StyleProp<ViewStyle>;
  styleTitleText?: StyleProp<TextStyle>;
};

/**
 * The logo needs both `useLogo` and an image called "header-logo" in the brand.
 */
export function BrandHeader({ useLogo, title, styleTitleView, styleTitleText }: HeaderProps) {
  const { header } = useAppConfig().brand.styles;
  return (
    <View style={header?.container}>
      {useLogo && <BrandPicture logo="header-logo" style={header?.image} testID="default-logo" />}
      <View style={styleTitleView}>
        <Text style={styleTitleText}>{title}</Text>
      </View>
    </View>
  );
}

type Variant = 'heading' | 'subHeading1' | 'subHeading2' | 'subHeading3' | 'body';

/**
 * Later styles win: black is the default, then come the brand's base, its variant and finally the
 * caller's `style`.
 */
export function BrandText({ variant = 'body', style, ...props }: TextProps & { variant?: Variant }) {
  const { Text: text } = useAppConfig().brand.styles;
  return <Text {...props} style={[styles.text, text?.base, text?.[variant], style]} />;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  text: { color: BrandColors.black },
});
