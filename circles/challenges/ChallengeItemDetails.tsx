/*
 * Shows a challenge's name and status as a button that expands or collapses the rest. Expanded,
 * that button also holds the terms, and below it come the participants and the action buttons. The
 * expanded state lives here and is lost on unmounting, so parents that reload their data have to
 * keep this component mounted.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import Dices from 'lucide-react-native/icons/dices';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { HorizontalScroller } from '@/common/lists';
import { AppColors, H5, H6, Margin, P1, Padding } from '@/common/theme';
import { ChallengeButtons, callToActionOf } from './ChallengeButtons';
import { ChallengeParticipantCell } from './ChallengeParticipantCell';
import { CompletedMark } from './CompletedMark';
import type { ChallengeListItem } from './challengeListItem';
import { goalText, raffleText, statusText } from './challengeTexts';
import { NoParticipants } from './NoParticipants';
import { useRewardText } from './rewards';
import type { Refetches } from './useChallengeActions';

export function ChallengeItemDetails(props: Refetches & { challenge: ChallengeListItem }) {
  const item = props.challenge;
  // Items the user can still join start expanded, so that the terms and the join or invitation
  // buttons show at once. Joined and completed items start collapsed. The value is read only on
  // the first render, so a mounted item doesn't collapse by itself when the user joins.
  const [isExpanded, setIsExpanded] = useState(callToActionOf(item) === 'join');
  const status = statusText(item);
  // Only a completion challenge has a goal to reach, so a competition shows no mark here, whatever
  // the rank. The mark sits in the status line and needs a status text to appear.
  const hasReachedGoal = item.challenge.__typename === 'CompletionChallenge' && item.challenge.myStatus?.completed;
  const Chevron = isExpanded ? ChevronUp : ChevronDown;
  return (
    <>
      {/*
          The participants and buttons are outside this button, because a screen reader can't reach a button within a
          button.
      */}
      <Touchable
        accessibilityRole="button"
        accessibilityState={{ expanded: isExpanded }}
        testID={isExpanded ? 'collapse-detail-view-button' : 'expand-detail-view-button'}
        onPress={() => setIsExpanded(!isExpanded)}
        style={styles.summary}
      >
        <View style={styles.line}>
          <H5 style={styles.name}>{item.name}</H5>
          <Chevron size={20} color={AppColors.subtitleGray} />
        </View>
        {status && (
          <View style={styles.line}>
            <H6 testID="challengeItemMyStatus" style={styles.text}>
              {status}
            </H6>
            {hasReachedGoal && <CompletedMark size={16} />}
          </View>
        )}
        {isExpanded && <Terms item={item} />}
      </Touchable>
      {isExpanded && (
        <>
          {item.participants.length === 0 ? (
            <NoParticipants />
          ) : (
            <HorizontalScroller showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
              {item.participants.map((participant) => (
                <ChallengeParticipantCell key={participant.userId} item={participant} />
              ))}
            </HorizontalScroller>
          )}
          <ChallengeButtons {...props} />
        </>
      )}
    </>
  );
}

/**
 * Drawn inside the button that expands the item, so it should hold only text and icons. A button
 * in here would be out of reach for a screen reader. The raffle line needs no check for zero,
 * because the list item already turns a zero or null number of winners into undefined.
 */
function Terms({ item }: { item: ChallengeListItem }) {
  const rewards = useRewardText(item.rewards);
  return (
    <>
      <P1>{item.description}</P1>
      <View>
        {rewards.map((line) => (
          <H6 key={line}>{line}</H6>
        ))}
      </View>
      <P1>{goalText(item)}</P1>
      {item.raffleWinners !== undefined && (
        <View style={styles.line}>
          <Dices size={16} color={AppColors.subtitleGray} />
          <P1 style={styles.text}>{raffleText(item.raffleWinners)}</P1>
        </View>
      )}
    </>
  );
}

/**
 * The name takes all free width and pushes the chevron to the edge. The other texts only shrink,
 * which keeps the icon next to them.
 */
const styles = StyleSheet.create({
  summary: { minHeight: 44, justifyContent: 'center', gap: Margin.small },
  line: { flexDirection: 'row', alignItems: 'center', gap: Margin.small },
  name: { flex: 1 },
  text: { flexShrink: 1 },
  strip: { gap: Margin.small, padding: Padding.small },
});
