/*
 * Shows a text that starts out shortened and, if an action is given, a button below it. The
 * translated "Learn More" label serves twice: as the button's title and, in upper case, as the
 * heading when no `title` is passed.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { ReadMoreText } from '@/common/text';
import { t, upperCase } from '@/core/i18n';
import { DisclosureButton } from './DisclosureButton';
import { PillarSection } from './PillarSection';

type Props = {
  infoText: string;
  /** The line limit until the user asks to see more. */
  numberOfLines: number;
  /** Without it there is no button. */
  learnMoreAction?: () => void;
  subHeader: string;
  /**
   * Only a missing title falls back to the button's label; an empty string is kept.
   */
  title?: string;
  style?: StyleProp<ViewStyle>;
};

export function LearnMoreSection({ infoText, numberOfLines, learnMoreAction, subHeader, title, style }: Props) {
  const learnMore = t('learn-more-button', { defaultValue: 'Learn More' });
  return (
    <PillarSection title={upperCase(title ?? learnMore)} subtitle={subHeader} style={style}>
      <ReadMoreText text={infoText} numberOfLines={numberOfLines} />
      {learnMoreAction && <DisclosureButton title={learnMore} onPress={learnMoreAction} />}
    </PillarSection>
  );
}
