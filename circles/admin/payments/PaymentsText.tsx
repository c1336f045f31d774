/*
 * Small text elements that the payments screens place inside translated sentences. `PageLink`
 * builds on `Link`, which adds the debounce and the link style, so links to pages and links with
 * an action of their own look and respond alike.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable, TextLink } from '@/common/buttons';
import { AppColors, Margin, P1 } from '@/common/theme';
import { openURL } from '@/core/links';

// The parts of the texts about paid circles, for `Trans` and for messages with tags.

const DebouncedLink = DebouncedTouchable(TextLink);

/**
 * `children` is optional because `Trans` takes an element such as `<Link onPress={…} />` and
 * inserts the translated text itself.
 */
export const Link = ({ onPress, children }: { onPress: () => void; children?: ReactNode }) => (
  <DebouncedLink debounceTime={300} onPress={onPress} style={styles.link}>
    {children}
  </DebouncedLink>
);

/**
 * The result of `openURL` is not awaited, so a caller can't learn from this link whether the page
 * opened.
 */
export const PageLink = ({ url, children }: { url: string; children?: ReactNode }) => (
  <Link onPress={() => void openURL(url)}>{children}</Link>
);

export const Bold = ({ children }: { children?: ReactNode }) => <Text style={styles.bold}>{children}</Text>;

/**
 * The text takes the rest of the row, so wrapped lines stay aligned beside the bullet instead of
 * continuing beneath it.
 */
export const BulletText = ({ children }: { children: ReactNode }) => (
  <View style={styles.bulletRow}>
    <View style={styles.bullet} />
    <P1 style={styles.bulletText}>{children}</P1>
  </View>
);

const styles = StyleSheet.create({
  link: { color: AppColors.ovraBlue, fontWeight: 'bold' },
  bold: { color: AppColors.text.dark, fontWeight: 'bold' },
  bulletRow: { flexDirection: 'row', gap: Margin.small, paddingStart: Margin.small },
  bullet: { width: 5, height: 5, marginTop: 9, backgroundColor: AppColors.text.dark },
  bulletText: { flex: 1 },
});
