/*
 * Renders the content of a post about a challenge that has started, has ended or was raffled.
 * `contentType` picks the layout first; for an ended challenge, `challenge.type` then decides
 * between members who reached a goal and a competition with winners. The chosen component receives
 * the whole props object and takes what it needs. Competition and raffle share the same rows of
 * winners, while a reached goal shows a strip of pictures. Nothing is stored here: presses go to
 * the handlers passed in or to those of the participants.
 */
import { StyleSheet } from 'react-native';
import { spacing } from '@/common/theme/socialTokens';
import { HorizontalScroller } from '@/platform/views/horizontalScroll';
import { Touchable } from '@/platform/views/touchable';
import { useIntl } from '../intl';
import { t } from '../texts';
import { ChallengeParticipant, type ChallengeParticipantProps } from './ChallengeParticipant';
import { Content, InfoLink, instead, Subtitle, Title, WinnersBox } from './contentPieces';

export type NavigateToChallengeInfoHandler = () => void;

export type ChallengeEventProps = {
  /** ChallengeStarted, ChallengeEnded or ChallengeRaffleWinners. Any other type renders nothing. */
  contentType: string;
  challenge: {
    name: string;
    description?: string | null;
    /**
     * Null and an empty string both leave out the reward line.
     */
    reward?: string | null;
    /** In a CompletionChallenge the members reach a goal; every other kind has winners. */
    type?: string | null;
    /**
     * Changes the heading to congratulations in both layouts of an ended challenge. For a reached
     * goal it also changes the sentence below and its count.
     */
    currentUserCompleted?: boolean | null;
    /**
     * Shown when a completion challenge has ended, where null reads as 0.
     */
    goal?: number | null;
    /**
     * Rows appear in the order given; nothing here sorts by place. The length also feeds the
     * plural forms of the completion and raffle texts.
     */
    participants: readonly ChallengeParticipantProps[];
    totalParticipants?: number | null;
  };
  /**
   * Has an effect where winners are listed: after a competition and after a raffle.
   */
  showWinnersFrame?: boolean;
  /**
   * Without it, the "What is this?" link of a started challenge is left out.
   */
  navigateToInfoHandler?: NavigateToChallengeInfoHandler;
  /**
   * For a reached goal it makes the sentence under the heading pressable; for a competition it is
   * what the whole card opens.
   */
  navigateToMembersHandler?: () => void;
};

export function ChallengeEvent(props: ChallengeEventProps) {
  const { contentType, challenge } = props;
  if (contentType === 'ChallengeStarted') return <Started {...props} />;
  if (contentType === 'ChallengeRaffleWinners') return <RaffleWinners {...props} />;
  // The other two types have returned by now, so an unknown type ends here and only ended
  // challenges go on.
  if (contentType !== 'ChallengeEnded') return null;
  return challenge.type === 'CompletionChallenge' ? <Completed {...props} /> : <Won {...props} />;
}

/**
 * `!!` matters for the reward: an empty string would otherwise be rendered as bare text inside a
 * View, which React Native doesn't allow.
 */
const Started = ({ challenge, navigateToInfoHandler }: ChallengeEventProps) => (
  <Content>
    <Title testID="challengeEvent.startedTitle">
      {t('post.challengeEvent.startedTitle', { defaultValue: 'Ready. Set. Go. 🚴' })}
    </Title>
    <Subtitle testID="challengeEvent.name" style={styles.text}>
      {challenge.name}
    </Subtitle>
    <Subtitle testID="challengeEvent.description" style={styles.text}>
      {challenge.description}
    </Subtitle>
    {!!challenge.reward && (
      <Subtitle testID="challengeEvent.reward" style={styles.text}>
        {t('post.challengeEvent.reward', { defaultValue: 'Reward: {{reward}}', reward: challenge.reward })}
      </Subtitle>
    )}
    {navigateToInfoHandler && (
      <InfoLink onPress={navigateToInfoHandler}>
        {t('post.challengeEvent.infoLink', { defaultValue: 'What is this?' })}
      </InfoLink>
    )}
  </Content>
);

const Congratulations = () => (
  <Title testID="challengeEvent.endedCongratsTitle">
    {t('post.challengeEvent.endedCongratsTitle', { defaultValue: 'Congratulations 🏆' })}
  </Title>
);

/**
 * Shows who reached the goal. The heading and the sentence each depend on `currentUserCompleted`.
 * With two participants, the sentence says "2 participants" to an outsider, but "you and 1
 * participant" to a user who is among them. If the user is the only one, the count is 0 and
 * `defaultValue_zero` drops the others altogether. The pictures below open each person through
 * their own `onPress`, and the strip is left out when nobody reached the goal.
 */
function Completed({ challenge, navigateToMembersHandler }: ChallengeEventProps) {
  const { name, goal, participants, currentUserCompleted } = challenge;
  // Spread into both sentences, so they use the same name and the same fallback for the goal.
  const values = { name, goal: goal ?? 0 };
  return (
    <Content>
      {currentUserCompleted ? (
        <Congratulations />
      ) : (
        <Title testID="challengeEvent.endedTitle">
          {t('post.challengeEvent.ended', { defaultValue: '{{name}} has ended', name })}
        </Title>
      )}
      {currentUserCompleted ? (
        <Subtitle
          testID="post.challengeEvent.completionWithUserSubtitle"
          onPress={navigateToMembersHandler}
          style={styles.text}
        >
          {t('post.challengeEvent.completionWithUserSubtitle', {
            // The user is one of the participants.
            count: participants.length - 1,
            defaultValue_zero: '{{name}} has ended with you reaching the {{goal, number}} OVRA points goal',
            defaultValue_one:
              '{{name}} has ended with you and {{count, number}} participant reaching the {{goal, number}} OVRA points goal',
            defaultValue_other:
              '{{name}} has ended with you and {{count, number}} participants reaching the {{goal, number}} OVRA points goal',
            ...values,
          })}
        </Subtitle>
      ) : (
        <Subtitle
          testID="post.challengeEvent.completionSubtitle"
          onPress={navigateToMembersHandler}
          style={styles.text}
        >
          {t('post.challengeEvent.completionSubtitle', {
            count: participants.length,
            defaultValue_one:
              '{{name}} has ended with {{count, number}} participant reaching the {{goal, number}} OVRA points goal',
            defaultValue_other:
              '{{name}} has ended with {{count, number}} participants reaching the {{goal, number}} OVRA points goal',
            ...values,
          })}
        </Subtitle>
      )}
      {participants.length > 0 && (
        <HorizontalScroller testID="completed-participants-list" contentContainerStyle={styles.avatars}>
          {participants.map(({ avatar, displayName, onPress }, index) => (
            <Touchable key={index} accessibilityRole="button" accessibilityLabel={displayName} onPress={onPress}>
              {avatar}
            </Touchable>
          ))}
        </HorizontalScroller>
      )}
    </Content>
  );
}

/**
 * Participants carry no id and names may repeat, so the position serves as the key.
 */
const Winners = ({ challenge, showWinnersFrame }: ChallengeEventProps) => (
  <WinnersBox hasFrame={showWinnersFrame}>
    {challenge.participants.map((participant, index) => (
      <ChallengeParticipant key={index} {...participant} />
    ))}
  </WinnersBox>
);

/**
 * Both the card and the inner button use the same `open`, so a press on the texts and one beside
 * them lead to the same place. The names and pictures in the rows have press handlers of their
 * own, which is why the winners stay outside the inner button.
 */
function Won(props: ChallengeEventProps) {
  // Even without a members handler this is a function: a press then still prevents the default
  // action, but opens nothing.
  const open = instead(props.navigateToMembersHandler);
  return (
    // The whole card is pressable, but only the texts form the accessible button, because buttons must not be nested.
    <Touchable accessible={false} focusable={false} onPress={open}>
      <Content>
        <Touchable accessibilityRole="button" onPress={open}>
          {props.challenge.currentUserCompleted ? (
            <Congratulations />
          ) : (
            <Title testID="challengeEvent.endedTitle">
              {t('post.challengeEvent.competitionEnded', { defaultValue: 'This challenge has ended' })}
            </Title>
          )}
          <Subtitle style={styles.text}>
            {t('post.challengeEvent.competitionSubtitle', { defaultValue: 'Here are the winners' })}
          </Subtitle>
        </Touchable>
        <Winners {...props} />
      </Content>
    </Touchable>
  );
}

/**
 * Unlike its siblings, the sentence is an ICU message with single braces, formatted by
 * `formatMessage` instead of `t`. For a challenge named June, one participant gives "June winner
 * was selected at random" and two give "June winners were selected at random".
 */
function RaffleWinners(props: ChallengeEventProps) {
  const { formatMessage } = useIntl();
  const { name, participants } = props.challenge;
  return (
    <Content>
      <Title testID="challengeEvent.raffleWinnersTitle">
        {t('post.challengeEvent.raffleWinnersTitle', { defaultValue: 'Congratulations 🎲' })}
      </Title>
      <Subtitle style={styles.text}>
        {formatMessage(
          {
            id: 'post.challengeEvent.raffleSubtitle',
            defaultMessage: '{name} {winners, plural, one {winner was} other {winners were}} selected at random',
          },
          { name, winners: participants.length },
        )}
      </Subtitle>
      <Winners {...props} />
    </Content>
  );
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: spacing._3 },
  avatars: { gap: spacing._2, paddingVertical: spacing._5, paddingHorizontal: 10 },
});
