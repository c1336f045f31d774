/*
 * Shows an explanation over a full-screen background picture, with a logo above it and, if the
 * caller supplies `learnMore`, a heading and a button below. The texts and the button's action
 * come from the route params, so the screen keeps no state of its own.
 */
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { WhatIsThisParams } from '@/circles';
import { ZQButton, ZQButtonAppearance, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { CommonImages } from '@/common/images';
import type { ScreenProps } from '@/common/navigation';
import { AppColors, B1, Body, Margin } from '@/common/theme';

/** Explains something that a circle shows. */
export default function WhatIsThisScreen({ route }: ScreenProps<WhatIsThisParams>) {
  // The fallback object covers a route opened without params: the text is then empty and the
  // button is left out.
  const { explanation, learnMore } = route.params ?? {};
  // The hook follows the window, so a rotation resizes the logo's area. At a width of 400 the area
  // is 160 high, and the picture takes 60% of that, which is 96.
  const { width } = useWindowDimensions();
  return (
    <View style={styles.screen}>
      <Image source={CommonImages.promotion.learnMoreBackground} style={styles.background} resizeMode="cover" />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={[styles.logo, { height: 0.4 * width }]}>
          <Image
            source={CommonImages.solvane.logo}
            tintColor={AppColors.white}
            resizeMode="contain"
            style={styles.logoPicture}
          />
        </View>
        <Body style={styles.text}>{explanation}</Body>
        {learnMore && (
          <View style={styles.more}>
            <B1 style={styles.text}>{learnMore.linkTitle}</B1>
            <ZQButton
              type={ZQButtonType.contained}
              appearance={ZQButtonAppearance.light}
              size={ZQButtonSize.lg}
              title={learnMore.linkText}
              accessibilityLabel={learnMore.linkText}
              onPress={learnMore.onClickLearnMore}
            />
          </View>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * `flexGrow` on the content lets a short explanation fill the screen while a longer one still
 * scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  content: { flexGrow: 1, alignItems: 'center', padding: Margin.large, gap: Margin.large },
  logo: { width: '100%', justifyContent: 'center' },
  logoPicture: { width: '100%', height: '60%' },
  text: { color: AppColors.white, textAlign: 'center', fontSize: 16, lineHeight: 24 },
  more: { alignItems: 'center', gap: Margin.standard },
});
