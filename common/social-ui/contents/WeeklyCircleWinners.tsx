/*
 * Announces the weekly winners of a circle and explains the places that weren't awarded. Winners
 * and explanations share one box: rows come first, then a text for each info code. The component
 * keeps no state and passes each winner's data on unchanged, including the press handler.
 */
import { StyleSheet, Text } from 'react-native';
import { colors, fontSize, fontWeight, spacing } from '@/common/theme/socialTokens';
import { Trans } from '@/core/i18n';
import { t } from '../texts';
import { Content, InfoLink, Subtitle, Title, WinnersBox } from './contentPieces';
import { WeeklyCircleWinner, type WeeklyCircleWinnerProps } from './WeeklyCircleWinner';

export type NavigateToInfoHandler = () => void;

export type WeeklyCircleWinnersProps = {
  /** First place first. */
  winners: readonly WeeklyCircleWinnerProps[];
  /** Why places weren't awarded. */
  infoCodes: readonly string[];
  /**
   * Puts the winners and the explanations on a raised card.
   */
  showWinnersFrame?: boolean;
  /**
   * Without it, the "What is this?" link isn't rendered.
   */
  navigateToInfoHandler?: NavigateToInfoHandler;
};

/**
 * Maps an info code to its text. The entries are functions, so the translation is looked up at
 * render time. A new code needs an entry here to show any words.
 */
const explanations: { [code: string]: () => string } = {
  TooManyWinnersPlace1: () =>
    t('post.weeklyCircleWinners.explanation.tooManyWinnersPlace1', {
      defaultValue: '*There were too many Circle members with the same score to determine a first place winner.',
    }),
  TooManyWinnersPlace2: () =>
    t('post.weeklyCircleWinners.explanation.tooManyWinnersPlace2', {
      defaultValue: '*There were too many Circle members with the same score to determine a second place winner.',
    }),
  TooManyWinnersPlace3: () =>
    t('post.weeklyCircleWinners.explanation.tooManyWinnersPlace3', {
      defaultValue: '*There were too many Circle members with the same score to determine a third place winner.',
    }),
};

/**
 * Winners are rendered in the order given, without sorting by place. The codes serve as React
 * keys, so `infoCodes` must not hold duplicates. A line is drawn above an explanation just when
 * there are winners to separate it from; with an empty list the explanation stands alone in the
 * box. The tag name in `defaults` has to match the key in `components`, or the bold style is lost.
 */
export const WeeklyCircleWinners = ({
  winners,
  infoCodes,
  showWinnersFrame,
  navigateToInfoHandler,
}: WeeklyCircleWinnersProps) => (
  <Content>
    <Title>{t('post.weeklyCircleWinners.title', { defaultValue: 'Congratulations 🎉' })}</Title>
    <Subtitle>
      <Trans
        ns="ovraapps-social"
        i18nKey="post.weeklyCircleWinners.subtitle"
        defaults="to this week's <ovraPointsLabel>OVRA Points</ovraPointsLabel> winners!"
        components={{ ovraPointsLabel: <Text style={styles.bold} /> }}
      />
    </Subtitle>
    {navigateToInfoHandler && (
      <InfoLink onPress={navigateToInfoHandler}>
        {t('post.weeklyCircleWinners.infoLink', { defaultValue: 'What is this?' })}
      </InfoLink>
    )}
    <WinnersBox hasFrame={showWinnersFrame}>
      {winners.map((winner, index) => (
        <WeeklyCircleWinner key={index} {...winner} />
      ))}
      {infoCodes.map((code) => (
        <Text key={code} style={[styles.explanation, winners.length > 0 && styles.ruled]}>
          {explanations[code]?.()}
        </Text>
      ))}
    </WinnersBox>
  </Content>
);

const styles = StyleSheet.create({
  bold: { fontWeight: fontWeight.bold },
  explanation: {
    margin: spacing._2,
    fontSize: fontSize.lg,
    fontWeight: fontWeight.medium,
    color: colors.text1,
    textAlign: 'center',
  },
  ruled: { paddingTop: 15, borderTopWidth: 1, borderTopColor: colors.separator },
});
