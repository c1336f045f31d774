/*
 * Renders the weekly winners and each kind of challenge post and looks for the resulting texts.
 * The table test covers how content type, challenge type and the user's own success combine. The
 * other two tests deal with presses: repeated ones on a person, and those on a card that contains
 * other buttons.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { ChallengeEvent } from './ChallengeEvent';
import { WeeklyCircleWinners } from './WeeklyCircleWinners';

/**
 * Gives each person their own mock, so calls can be told apart. `place` and `reward` stay
 * undefined unless given.
 */
const person = (displayName: string, place?: number, reward?: string) => ({
  displayName,
  place,
  reward,
  avatar: null,
  completion: '12 walks',
  onPress: jest.fn(),
});

test('weekly winners, and why a place is missing', () => {
  const [maya, tom] = [person('Maya'), person('Tom')];
  render(
    <WeeklyCircleWinners
      winners={[
        { ...maya, place: 1, ovraPoints: 1240 },
        { ...tom, place: 4, ovraPoints: 20 },
      ]}
      infoCodes={['TooManyWinnersPlace3']}
    />,
  );
  expect(screen.getByText(/determine a third place winner/)).toBeTruthy();
  // No info handler was passed, so there must be no link.
  expect(screen.queryByText('What is this?')).toBeNull();
  // The picture and the name carry the same label, so the query finds both, in render order.
  const [avatar, name] = screen.getAllByRole('button', { name: '1st place, with 1,240 points, Maya' });
  // Three quick presses across both buttons. The `if` satisfies the type checker, since
  // destructured elements may be undefined.
  for (const button of [avatar, name, name]) if (button) fireEvent.click(button);
  // One call proves that the two buttons share a debounce; separate ones would give two.
  expect(maya.onPress).toHaveBeenCalledTimes(1);
});

/**
 * Both have a reward but only Maya has a place, so the reward lands in her badge and in Tom's
 * detail text.
 */
const challenge = {
  name: 'June',
  goal: 1200,
  participants: [person('Maya', 1, 'a cup'), person('Tom', undefined, 'a cup')],
};

// The changes in the second column are laid over the base challenge. With two participants, the
// outsider reads of 2 and the user of 1 other; with Maya alone, nobody else is mentioned.
test.each([
  ['ChallengeStarted', { reward: 'a cup' }, ['Ready. Set. Go. 🚴', 'Reward: a cup']],
  ['ChallengeEnded', {}, ['This challenge has ended', 'Here are the winners', '1st - a cup', '12 walks- a cup']],
  ['ChallengeEnded', { currentUserCompleted: true }, ['Congratulations 🏆']],
  [
    'ChallengeEnded',
    { type: 'CompletionChallenge' },
    ['June has ended', 'June has ended with 2 participants reaching the 1,200 OVRA points goal'],
  ],
  [
    'ChallengeEnded',
    { type: 'CompletionChallenge', currentUserCompleted: true },
    ['Congratulations 🏆', 'June has ended with you and 1 participant reaching the 1,200 OVRA points goal'],
  ],
  [
    'ChallengeEnded',
    { type: 'CompletionChallenge', currentUserCompleted: true, participants: [person('Maya')] },
    ['June has ended with you reaching the 1,200 OVRA points goal'],
  ],
  ['ChallengeRaffleWinners', {}, ['Congratulations 🎲', 'June winners were selected at random']],
])('%s with %j', (contentType, changes, texts) => {
  render(<ChallengeEvent contentType={contentType} challenge={{ ...challenge, ...changes }} />);
  // getByText compares the whole text, so "June has ended" matches the heading and not the longer
  // sentence that begins the same way.
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
});

test("pressing an ended competition opens its members, except on a person's name", () => {
  const navigateToMembersHandler = jest.fn();
  render(<ChallengeEvent contentType="ChallengeEnded" {...{ challenge, navigateToMembersHandler }} />);
  // The name has its own handler, which must keep the press from reaching the card.
  fireEvent.click(screen.getByText('Maya'));
  expect(navigateToMembersHandler).not.toHaveBeenCalled();
  // Matches just Maya's row, because Tom's detail reads "12 walks- a cup". The detail is no
  // button, so the press reaches the card.
  fireEvent.click(screen.getByText('12 walks'));
  fireEvent.click(screen.getByText('Here are the winners'));
  // One call for each of the last two presses: the inner button must not trigger the card as well.
  expect(navigateToMembersHandler).toHaveBeenCalledTimes(2);
});
