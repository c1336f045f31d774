/*
 * Samples of a weekly winner's row for each awarded place, for a place beyond the third and for
 * the compact spacing.
 */
import { avatarOf, nothing } from '../kitSamples';
import { WeeklyCircleWinner } from './WeeklyCircleWinner';

const winner = { displayName: 'Maya Lind', avatar: avatarOf('maya'), ovraPoints: 1240, onPress: nothing };

/**
 * Place 4 has no label, so its badge stays empty.
 */
export default {
  first: <WeeklyCircleWinner {...winner} place={1} />,
  second: <WeeklyCircleWinner {...winner} place={2} />,
  third: <WeeklyCircleWinner {...winner} place={3} />,
  'no place': <WeeklyCircleWinner {...winner} place={4} />,
  compact: <WeeklyCircleWinner {...winner} place={1} isCompact />,
};
