import { Fragment } from 'react';
import { Divider } from '@/common/lists';
import { AudioTrackRow } from './AudioTrackRow';
import type { PlaylistTrack } from './playlists';

export const TrackList = ({ tracks }: { tracks: readonly PlaylistTrack[] }) =>
  tracks.map((track, index) => (
    <Fragment key={track.id}>
      {index > 0 && <Divider />}
      <AudioTrackRow track={track} />
    </Fragment>
  ));
