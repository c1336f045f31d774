/*
 * Lists meditations as rows that play, pause and resume them. The player is shared, so a row holds
 * no state: it derives its own from the track that is current there. A press goes through
 * playOrPause, which reads the player afresh, acts on it and then records what was played.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/common/lists';
import { AppColors, B1, Caption, ZQSpacing } from '@/common/theme';
import { Analytics, Events } from '@/core/analytics';
import { t } from '@/core/i18n';
import { setItemAsyncStorage } from '@/core/storage';
import { pausePlayer, playTrack, resumePlayer } from '@/platform/media/audioPlayer';
import { getPlayback } from '@/platform/media/playback';
import { AudioPlayButton } from './AudioPlayButton';
import { AudioProgressBar } from './AudioProgressBar';
import { presentPlaybackError } from './GuidedMeditationProvider';
import type { PlaylistTrack } from './playlists';
import { formatDurationTimeToSeconds, formatSecondsToDurationTime } from './trackDuration';
import { usePlayback } from './usePlayback';

/**
 * Dividers stand between rows, with none above the first.
 */
export const TrackList = ({ tracks }: { tracks: readonly PlaylistTrack[] }) =>
  tracks.map((track, index) => (
    <Fragment key={track.id}>
      {index > 0 && <Divider />}
      <AudioTrackRow track={track} />
    </Fragment>
  ));

/**
 * Pauses the current track, resumes it if it was paused, or starts this one in place of another.
 */
async function playOrPause(track: PlaylistTrack) {
  const playback = getPlayback();
  const isCurrent = playback.track?.id === track.id;
  // A track that is still loading is paused too, not started a second time.
  if (isCurrent && playback.state !== 'paused') return pausePlayer();
  try {
    if (isCurrent) await resumePlayer();
    else await playTrack(track);
  } catch {
    // Returning here keeps a failed start out of the analytics and the storage.
    return presentPlaybackError();
  }
  // Counts a resume as well as a start.
  void Analytics.track(Events.guidedMeditations.itemPlayed, { audioName: track.title });
  // After a resume the same id would already be stored.
  if (!isCurrent) await setItemAsyncStorage('currentPlayingAudio', track.id);
}

export function AudioTrackRow({ track }: { track: PlaylistTrack }) {
  const { id, title } = track;
  // The listed text as seconds: "5:31" becomes 331.
  const duration = formatDurationTimeToSeconds(track.duration);
  // Rows of other tracks select "none", which stays the same while the current track advances.
  // They show their length instead of a progress bar.
  const state = usePlayback((playback) => (playback.track?.id === id ? playback.state : 'none'));
  return (
    <View testID={`audio-${id}`} style={styles.row}>
      <View style={styles.texts}>
        <B1>{title}</B1>
        {state === 'none' ? (
          <Caption style={styles.duration}>{formatSecondsToDurationTime(duration)}</Caption>
        ) : (
          <AudioProgressBar id={id} duration={duration} />
        )}
      </View>
      <AudioPlayButton
        id={id}
        state={state}
        accessibilityLabel={state === 'playing' ? t('pause {{title}}', { title }) : t('play {{title}}', { title })}
        onPress={() => void playOrPause(track)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: ZQSpacing.m },
  texts: { flex: 1, marginEnd: ZQSpacing.m },
  duration: { color: AppColors.subtitleGray },
});
