/*
 * Gives a nested text its own weight and colour, so it stands out within a paragraph of another
 * colour.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { colors, fontWeight } from '@/common/theme/socialTokens';

/** Renders the `<strong>` tags of a message. */
export const strong = (children: ReactNode) => <Text style={styles.strong}>{children}</Text>;

const styles = StyleSheet.create({ strong: { fontWeight: fontWeight.bold, color: colors.text1 } });
