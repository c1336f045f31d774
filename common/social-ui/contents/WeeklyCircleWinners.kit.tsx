/*
 * Samples of the weekly result with all places awarded, with one missing and with nobody on the
 * list.
 */
import { avatarOf, nothing } from '../kitSamples';
import { WeeklyCircleWinners } from './WeeklyCircleWinners';

/**
 * The points fall by 210 per place: 1240, 1030 and 820.
 */
const winners = ['Maya Lind', 'Jonas Weber', 'Ada Okafor'].map((displayName, index) => ({
  displayName,
  avatar: avatarOf(displayName),
  place: index + 1,
  ovraPoints: 1240 - 210 * index,
  onPress: nothing,
}));

/**
 * The last two samples omit the info handler, so they show no link.
 */
export default {
  'three winners': <WeeklyCircleWinners winners={winners} infoCodes={[]} navigateToInfoHandler={nothing} />,
  'in a card': (
    <WeeklyCircleWinners winners={winners} infoCodes={[]} showWinnersFrame navigateToInfoHandler={nothing} />
  ),
  'two winners': <WeeklyCircleWinners winners={winners.slice(0, 2)} infoCodes={['TooManyWinnersPlace3']} />,
  nobody: <WeeklyCircleWinners winners={[]} infoCodes={['TooManyWinnersPlace1']} />,
};
