import { StyleSheet, Text } from 'react-native';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors, textStyles } from '@/common/theme';
import { bidiIsolate, directionMarkOf } from '@/core/i18n';
import { formatCircleFee } from '../../model/circleFee';
import type { Description_CircleFragment } from '../queries/circleLists.generated';
import { rowText } from './circleTexts';
import { addLeadingAndTrailingEllipses, splitDescriptionStringOnEmphasis } from './passages';

type Props = {
  circle: Description_CircleFragment;
  /** The part of the description that matches a search. It is shown instead of the whole description. */
  passage?: string;
};

export function Description({ circle, passage }: Props) {
  const { formatMessage } = useIntl();
  const description = circle.description?.trim();
  const fee = circle.subscription?.fee;
  if (!description && !fee) return null;
  return (
    <Text numberOfLines={3} style={rowText.small}>
      {fee ? (
        <Text style={textStyles.bold}>
          {/*
              A text takes its direction from its first letter, which would be that of the fee. This mark sets the
              description's.
          */}
          {description && directionMarkOf(description)}
          {bidiIsolate(formatMessage({ id: '8ocNiS', defaultMessage: '{fee}/month' }, { fee: formatCircleFee(fee) }))}
        </Text>
      ) : null}
      {fee && description ? ' - ' : null}
      {description && passage
        ? emphasizeEveryOddString(splitDescriptionStringOnEmphasis(addLeadingAndTrailingEllipses(passage, description)))
        : description || null}
    </Text>
  );
}

const emphasizeEveryOddString = (pieces: string[]) =>
  pieces.map((piece, index) => (
    <Text key={index} style={index % 2 === 1 && styles.match}>
      {piece}
    </Text>
  ));

const styles = StyleSheet.create({
  match: { ...textStyles.dark, backgroundColor: AppColors.warningYellow },
});
