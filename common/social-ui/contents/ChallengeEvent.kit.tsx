/*
 * Sample challenges for each layout of ChallengeEvent, keyed by the name of the state they show.
 * All of them derive from one base challenge, so a sample differs just in the fields that choose
 * its layout or wording.
 */
import { avatarOf, nothing } from '../kitSamples';
import { ChallengeEvent } from './ChallengeEvent';

/**
 * Index 0 becomes place 1 with "12 walks", and index 6 becomes place 7 with "6 walks".
 */
const participants = [
  'Maya Lind',
  'Jonas Weber',
  'Ada Okafor',
  'Lena Sund',
  'Tom Reyes',
  'Ines Prado',
  'Omar Haddad',
].map((displayName, index) => ({
  displayName,
  avatar: avatarOf(displayName),
  place: index + 1,
  completion: `${12 - index} walks`,
  onPress: nothing,
  isCompact: true,
}));
/**
 * It has no `type`, so as an ended challenge it takes the layout with winners.
 */
const challenge = {
  name: 'June on foot',
  description: 'Walk on twelve days of this month. Every kilometre counts.',
  reward: 'A picnic by the lake',
  goal: 1200,
  participants: participants.slice(0, 3),
};
/**
 * All seven people reached the goal here. With `currentUserCompleted` the text counts the user
 * apart and speaks of 6 other participants.
 */
const completion = { ...challenge, participants, type: 'CompletionChallenge' };
const actions = { navigateToInfoHandler: nothing, navigateToMembersHandler: nothing };

/**
 * The raffle sample keeps one participant to show the singular "winner was".
 */
export default {
  started: <ChallengeEvent {...actions} contentType="ChallengeStarted" challenge={challenge} />,
  'goal reached by others': <ChallengeEvent {...actions} contentType="ChallengeEnded" challenge={completion} />,
  'goal reached by the user too': (
    <ChallengeEvent
      {...actions}
      contentType="ChallengeEnded"
      challenge={{ ...completion, currentUserCompleted: true }}
    />
  ),
  'competition ended': (
    <ChallengeEvent {...actions} contentType="ChallengeEnded" challenge={challenge} showWinnersFrame />
  ),
  raffle: (
    <ChallengeEvent
      {...actions}
      contentType="ChallengeRaffleWinners"
      challenge={{ ...challenge, participants: participants.slice(0, 1) }}
    />
  ),
};
