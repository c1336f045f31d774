/*
 * Lists the tracks it is given and links to the screen with all meditations. Before it opens that
 * screen, it clears a player that is neither playing nor paused.
 */
import { StyleSheet, View } from 'react-native';
import { LinkButton } from '@/common/buttons';
import { Divider } from '@/common/lists';
import { useScreenNavigation } from '@/common/navigation';
import { ZQSpacing } from '@/common/theme';
import { t } from '@/core/i18n';
import { resetPlayer } from '@/platform/media/audioPlayer';
import { getPlayback } from '@/platform/media/playback';
import { guidedMeditationsScreenRoute } from '../routes';
import type { PlaylistTrack } from './playlists';
import { TrackList } from './TrackList';

/** A few meditations, and the way to all of them. */
export function InitialPlaylist({ data, testID }: { data: readonly PlaylistTrack[]; testID?: string }) {
  const navigation = useScreenNavigation();
  function showAll() {
    // Read at the moment of the press, so this component needs no subscription to the player.
    const { state } = getPlayback();
    // A playing or paused track survives the change of screens, and its row there can show it. A
    // track that is still loading is dropped.
    if (state !== 'playing' && state !== 'paused') resetPlayer();
    navigation.push(...guidedMeditationsScreenRoute());
  }
  return (
    <View testID={testID}>
      <TrackList tracks={data} />
      <Divider />
      <LinkButton
        title={t('See All')}
        accessibilityLabel={t('See All Audios')}
        onPress={showAll}
        style={styles.seeAll}
      />
      <Divider />
    </View>
  );
}

const styles = StyleSheet.create({ seeAll: { paddingVertical: ZQSpacing.m } });
