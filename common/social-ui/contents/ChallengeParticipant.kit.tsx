/*
 * Samples of a participant's row with and without a place and a reward, since that combination
 * decides where the reward appears.
 */
import { avatarOf, nothing } from '../kitSamples';
import { ChallengeParticipant } from './ChallengeParticipant';

const participant = {
  displayName: 'Jonas Weber',
  avatar: avatarOf('jonas'),
  completion: '82,400 steps',
  onPress: nothing,
};

/**
 * With a place the reward belongs to the badge; without one it follows the completion text.
 */
export default {
  'with a place': <ChallengeParticipant {...participant} place={1} />,
  'with place and reward': <ChallengeParticipant {...participant} place={2} reward="A cup" />,
  'with a high reward': <ChallengeParticipant {...participant} place={1} reward="$1,250.00" isCompact />,
  'with a reward only': <ChallengeParticipant {...participant} reward="A cup" />,
  plain: <ChallengeParticipant {...participant} />,
};
