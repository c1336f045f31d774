/*
 * Renders the leaderboard for two fixed challenge ids, exported under separate keys.
 */
import { ChallengeParticipants } from './ChallengeParticipants';

export default {
  competition: <ChallengeParticipants circle={{ challenge: { id: 'challenge-race' } }} />,
  completion: <ChallengeParticipants circle={{ challenge: { id: 'challenge-steady' } }} />,
};
