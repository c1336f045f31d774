/*
 * Holds the small texts that make up a circle's row, and the bars that stand in for them while
 * loading. Each text takes the circle fragment it needs and formats it itself. Name and focus
 * return null when there is nothing to say, so they leave no empty line or extra gap in the
 * parent's column.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { ContentLoading } from '@/common/loading';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors, fontSizes, Margin, textStyles } from '@/common/theme';
import { listText } from '@/core/format';
import { circleFocusTitles } from '../../model/circleFocusItems';
import { languageOptions } from '../../model/languageOptions';
import type {
  LanguageAndFocus_CircleFragment,
  Membership_CircleFragment,
  Name_CircleFragment,
  Owner_CircleFragment,
} from '../queries/circleLists.generated';

type Styled = { style?: StyleProp<TextStyle> };

/**
 * A name made only of spaces counts as missing. The caller's style comes last and can override the
 * shared one.
 */
export function Name({ circle, style }: { circle: Name_CircleFragment } & Styled) {
  const name = circle.name?.trim();
  return name ? <Text style={[rowText.name, style]}>{name}</Text> : null;
}

/**
 * Kept to one line, and cut short if the member count beside it needs the room.
 */
export const Owner = ({ circle }: { circle: Owner_CircleFragment }) => (
  <Text numberOfLines={1} style={[rowText.small, styles.owner]}>
    {circle.displayOwnership}
  </Text>
);

/**
 * Missing statistics count as 0 members. The plural rule gives "1 Member" but "0 Members".
 * Children follow the count, as the row's member icon does.
 */
export function Membership({ circle, children }: { circle: Membership_CircleFragment; children?: ReactNode }) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.membership}>
      <Text style={[rowText.small, textStyles.bold]}>
        {formatMessage(
          { id: 'T4KXb2', defaultMessage: '{memberCount, plural, one {# Member} other {# Members}}' },
          { memberCount: circle.circleStats?.memberCount ?? 0 },
        )}
      </Text>
      {children}
    </View>
  );
}

/**
 * Filtering gives a list that can be spread as it is: a preferred language that isn't among the
 * options adds nothing, and the focus titles still appear.
 */
export function LanguageAndFocus({ circle }: { circle: LanguageAndFocus_CircleFragment }) {
  const language = languageOptions.filter(({ value }) => value === circle.preferredLanguage);
  const text = listText([...language.map(({ label }) => label), ...circleFocusTitles(circle.topicFocus)]);
  return text ? <Text style={rowText.small}>{text}</Text> : null;
}

/** The placeholder of a text: one bar per line, each with its share of the width. */
export const LoadingLines = ({ widths }: { widths: readonly `${number}%`[] }) =>
  widths.map((width) => <ContentLoading key={width} style={[styles.line, { width }]} />);

/**
 * `Description` uses `small` too, so a change here also alters the description's text.
 */
export const rowText = StyleSheet.create({
  name: { ...textStyles.bold, ...textStyles.dark, fontSize: fontSizes.large, lineHeight: 20 },
  small: { ...textStyles.regular, color: AppColors.text.gray, fontSize: fontSizes.small, lineHeight: 16 },
});

/**
 * React Native doesn't shrink children by default. `flexShrink` on the owner lets a long one give
 * way, so that the member count stays visible.
 */
const styles = StyleSheet.create({
  owner: { flexShrink: 1 },
  membership: { flexDirection: 'row', alignItems: 'center', gap: Margin.mini },
  line: { height: 12, marginVertical: Margin.xsmall, borderRadius: 4 },
});
