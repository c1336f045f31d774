/*
 * Building blocks shared by the weekly winners and the challenge posts: headings, pressable texts,
 * the box around winners and the row for one person. The content components work out texts and
 * colours, and these pieces take care of layout, roles and press behaviour. Texts and links wrap
 * their handlers in `instead`, while a person's row limits repeated presses.
 */
import { type ReactNode, useMemo } from 'react';
import { type GestureResponderEvent, Platform, StyleSheet, Text, type TextProps, View } from 'react-native';
import { leadingDebounce } from '@/common/helpers/debounce';
import { colors, fontSize, fontWeight, spacing } from '@/common/theme/socialTokens';
import { Touchable } from '@/platform/views/touchable';

/** A press handler that prevents the default action, such as following an enclosing link. */
export const instead = (act?: () => void) => (event: GestureResponderEvent) => {
  // Runs before `act`, so the default is prevented even if there is no `act` or it throws.
  event.preventDefault();
  act?.();
};

/**
 * On the web the column is centred and at most 600 wide; elsewhere it adds no style.
 */
export const Content = ({ children }: { children: ReactNode }) => <View style={styles.content}>{children}</View>;

/**
 * The props are spread first, so a caller can add a test ID but can't replace the role, level or
 * style.
 */
export const Title = (props: TextProps) => <Text {...props} role="heading" aria-level={3} style={styles.title} />;

/**
 * Narrows the handler of Text to one without an event, because `instead` consumes the event.
 */
interface SubtitleProps extends TextProps {
  onPress?: () => void;
}

/**
 * `onPress` is taken out of the props so that it never reaches the Text: the Touchable around it
 * handles the press. Without a handler the text stands alone and has no button role.
 */
export function Subtitle({ onPress, ...props }: SubtitleProps) {
  // The caller's style comes last and so wins over the default, unlike in Title.
  const text = <Text {...props} style={[styles.subtitle, props.style]} />;
  return onPress ? (
    <Touchable accessibilityRole="button" onPress={instead(onPress)}>
      {text}
    </Touchable>
  ) : (
    text
  );
}

/**
 * `hitSlop` extends the pressable area by 8 on each side, as the text itself is small.
 */
export const InfoLink = ({ children, onPress }: { children: string; onPress: () => void }) => (
  <Touchable
    accessibilityRole="button"
    hitSlop={{ top: 8, bottom: 8, left: 8, right: 8 }}
    onPress={instead(onPress)}
    style={styles.link}
  >
    <Text style={styles.linkText}>{children}</Text>
  </Touchable>
);

/** Wraps the rows of people. With `hasFrame` it is a raised card. */
export const WinnersBox = ({ hasFrame, children }: { hasFrame?: boolean; children: ReactNode }) => (
  <View style={[styles.box, hasFrame ? styles.card : styles.plainBox]}>{children}</View>
);

type PersonRowProps = {
  avatar: ReactNode;
  displayName: string;
  accessibilityLabel: string;
  /** Without it, the picture and the name are no buttons. */
  onPress?: () => void;
  /**
   * Narrows the gap after the picture and the margin behind the badge.
   */
  isCompact?: boolean;
  /** Shown under the name. */
  detail: string;
  /** `width` is a minimum: the badge grows for a longer text such as "1. Platz". */
  badge?: { text: string; color: string; width: number; testID?: string };
  /** Adds padding at the end of the row. */
  isInset?: boolean;
  testID?: string;
};

/**
 * Lays out the picture, then the name above a line with the detail and the badge. The picture and
 * the name are two separate buttons with the same label and handler; the detail and badge have no
 * handler, so a press there is left to whatever encloses the row.
 */
export function PersonRow({
  avatar,
  displayName,
  accessibilityLabel,
  onPress,
  isCompact,
  detail,
  badge,
  isInset,
  testID,
}: PersonRowProps) {
  // Both buttons share this one debounced function, so pressing the picture and then the name at
  // once counts as a single press. It is memoized because a new one on each render would forget
  // the previous press. For the same reason callers should keep `onPress` stable between renders.
  const pressOnce = useMemo(() => onPress && leadingDebounce(onPress, 300), [onPress]);
  // Spread into both buttons. The arrow function drops the press event, so `onPress` is called
  // without arguments, and a missing handler stays undefined.
  const button = {
    accessibilityRole: 'button',
    accessibilityLabel,
    onPress: pressOnce && (() => pressOnce()),
  } as const;
  return (
    <View
      testID={testID}
      role="group"
      accessibilityLabel={accessibilityLabel}
      style={[styles.row, isInset && styles.inset]}
    >
      <Touchable {...button}>{avatar}</Touchable>
      <View style={[styles.texts, { marginStart: isCompact ? spacing._2 : spacing._5 }, isInset && styles.inset]}>
        <Touchable {...button} style={styles.nameButton}>
          <Text numberOfLines={1} style={styles.name}>
            {displayName}
          </Text>
        </Touchable>
        <View style={styles.details}>
          <Text style={[styles.detail, isInset && styles.insetDetail]}>{detail}</Text>
          {badge && (
            <View
              testID={badge.testID}
              style={[
                styles.badge,
                { backgroundColor: badge.color, minWidth: badge.width, marginEnd: isCompact ? spacing._1 : spacing._4 },
              ]}
            >
              <Text style={styles.badgeText}>{badge.text}</Text>
            </View>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * Android draws the card's shadow from `elevation`, the other platforms from `boxShadow`.
 * `flexShrink` on the detail lets a long text give way to the badge instead of pushing it out of
 * the row. The start and end properties follow the reading direction, so rows mirror in
 * right-to-left languages.
 */
const styles = StyleSheet.create({
  content: Platform.OS === 'web' ? { alignSelf: 'center', width: '100%', maxWidth: 600 } : {},
  title: {
    fontSize: fontSize.lg,
    fontWeight: fontWeight.semibold,
    lineHeight: 24,
    color: colors.neutral,
    textAlign: 'center',
  },
  subtitle: {
    marginTop: spacing._1,
    fontSize: fontSize.med,
    fontWeight: fontWeight.medium,
    lineHeight: 20,
    color: colors.neutral,
    textAlign: 'center',
  },
  link: { alignSelf: 'center', marginTop: spacing._2 },
  linkText: { fontSize: fontSize.med, fontWeight: fontWeight.medium, color: colors.primary },
  box: { paddingVertical: spacing._2 },
  plainBox: { paddingHorizontal: spacing._3 },
  card: {
    width: '80%',
    alignSelf: 'center',
    marginTop: spacing._5,
    marginBottom: spacing._3,
    paddingHorizontal: spacing._6,
    borderRadius: 10,
    backgroundColor: colors.white,
    ...(Platform.OS === 'android' ? { elevation: 10 } : { boxShadow: '0px 0px 10px 1px rgba(0,0,0,0.15)' }),
  },
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: spacing._1, minHeight: 60 },
  inset: { maxWidth: '95%' },
  texts: { flex: 1 },
  // Aligns a Latin name to the start of a right-to-left row too.
  nameButton: { alignItems: 'flex-start' },
  name: { fontSize: fontSize.med, fontWeight: fontWeight.semibold, lineHeight: 20, color: colors.neutral },
  details: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  detail: { flexShrink: 1, fontSize: fontSize.sm, fontWeight: fontWeight.bold, lineHeight: 16, color: colors.neutral },
  insetDetail: { paddingEnd: spacing._8 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 20,
    marginBottom: spacing._1,
    paddingHorizontal: spacing._2,
    paddingVertical: spacing._1,
    borderRadius: 50,
  },
  badgeText: { fontSize: fontSize.xs, fontWeight: fontWeight.bold, color: colors.white },
});
