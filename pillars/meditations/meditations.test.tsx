/*
 * Tests the track rows and their provider against a fake player, which the tests drive by hand to
 * advance, end, fail or stop. The rows are found by the names of their buttons, which change
 * between play and pause with the state. One test goes through the real screen, the other through
 * a small component that uses the player context directly.
 */
import { fireEvent, screen } from '@testing-library/react';
import { Profiler, useEffect } from 'react';
import { audioPlayer } from '@/platform/media/audioPlayer.fake';
import { callsTo } from '@/platform/services/serviceCalls';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { openComponent, openScreens } from '@/testing';
import { GuidedMeditationsScreenRouteMap } from '../routeMaps';
import { guidedMeditationsScreenRoute } from '../routes';
import { GuidedMeditationProvider, useGuidedMeditationContext } from './GuidedMeditationProvider';
import { initialPlaylistData } from './playlists';
import { AudioTrackRow } from './TrackList';
import { formatDurationTimeToSeconds, formatSecondsToDurationTime } from './trackDuration';

// Each pair is checked in both directions. 3723 seconds are 1 × 3600 + 2 × 60 + 3, and the minutes
// get a leading zero only after an hour.
test.each([
  [331, '5:31'],
  [3723, '1:02:03'],
  [59, '0:59'],
  [0, '0:00'],
])('%d seconds read %s', (seconds, text) => {
  expect(formatSecondsToDurationTime(seconds)).toBe(text);
  expect(formatDurationTimeToSeconds(text)).toBe(seconds);
});

/**
 * Waits for the button, since its name changes only after the player has reacted to the previous
 * press.
 */
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

test('a meditation pauses, resumes, and gives way to another', async () => {
  await openScreens([GuidedMeditationsScreenRouteMap], guidedMeditationsScreenRoute(), {
    wrapper: GuidedMeditationProvider,
  });
  await press('play Breathing Meditation');
  await press('pause Breathing Meditation');
  // The second press on play resumes the paused track.
  await press('play Breathing Meditation');
  await screen.findByRole('button', { name: 'pause Breathing Meditation' });
  // Only the row of the current track may offer a pause.
  expect(screen.getAllByRole('button', { name: /^pause/ })).toHaveLength(1);

  fireEvent.click(screen.getByRole('tab', { name: 'Show Spanish audios' }));
  await press('play Meditación Básica');
  await screen.findByRole('button', { name: 'pause Meditación Básica' });
  // Each track was started once: the resume in between isn't a new start.
  expect(audioPlayer.started).toEqual(['004', '012']);
  const played = callsTo('productAnalytics', 'track').filter(([event]) => event === 'Listened to Guided Meditation');
  // The first title appears twice because a resume is tracked too.
  expect(played.map(([, details]) => details)).toMatchObject([
    { audioName: 'Breathing Meditation' },
    { audioName: 'Breathing Meditation' },
    { audioName: 'Meditación Básica' },
  ]);
});

type PlayerProps = { onEnded: (position: number) => void; onRender: (id: string) => void };

function Player({ onEnded, onRender }: PlayerProps) {
  const player = useGuidedMeditationContext();
  useEffect(() => {
    // Guards the listener as well as the setup, as adding the same listener twice would remove it.
    // A stop from outside sets the flag back to false, and the effect then does both again.
    if (player.isTrackPlayerSetup) return;
    player.setupGuidedMeditationsPlayer();
    player.addPlaybackQueueEndedListener(onEnded);
  }, [player, onEnded]);
  // A profiler around each row tells which rows render.
  return initialPlaylistData.map((track) => (
    <Profiler key={track.id} id={track.id} onRender={onRender}>
      <AudioTrackRow track={track} />
    </Profiler>
  ));
}

test('the player reports its end and its failures once, and plays again after it was stopped from outside', async () => {
  const ended: number[] = [];
  const rendered: string[] = [];
  await openComponent(<Player onEnded={(position) => ended.push(position)} onRender={(id) => rendered.push(id)} />, {
    wrapper: GuidedMeditationProvider,
  });

  await press('play Breathing Meditation');
  // Waits until the track has started, so that the renders of the start are over before the list
  // is emptied.
  await screen.findByText('-5:31');
  rendered.length = 0;
  audioPlayer.advanceTo(31);
  await screen.findByText('-5:00');
  // From 331 seconds, 31 have passed and 300 remain. This renders the playing row once and the
  // others not at all.
  expect(rendered).toEqual(['001']);

  audioPlayer.end(331);
  // The provider resets the player at the end, so the row offers to play again.
  await screen.findByRole('button', { name: 'play Breathing Meditation' });
  expect(ended).toEqual([331]);

  await press('play Breathing Meditation');
  audioPlayer.fail();
  await screen.findByRole('button', { name: 'play Breathing Meditation' });
  // One failure opens one dialog, and the end before it opened none.
  expect(shownDialogs).toHaveLength(1);

  await press('play Breathing Meditation');
  audioPlayer.stopFromOutside();
  // The stop cleared the listener, so this press also relies on the component having set up the
  // player again.
  await press('play Breathing Meditation');
  await screen.findByRole('button', { name: 'pause Breathing Meditation' });
  audioPlayer.end(12);
  // A single new entry shows that the listener was added again, and just once.
  expect(ended).toEqual([331, 12]);
});
