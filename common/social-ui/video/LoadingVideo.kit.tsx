/*
 * Samples the loader's states. The first sample holds the thumbnail flag itself, as a host must,
 * because the loader only reports the press.
 */
import { useState } from 'react';
import { film } from '../kitSamples';
import { LoadingVideo } from './LoadingVideo';

const style = { width: '100%', aspectRatio: 1.5 } as const;

function Video() {
  // A press reports `false`, which goes straight into the setter, and the next render shows the
  // player.
  const [showThumbnail, setShowThumbnail] = useState(true);
  return (
    <LoadingVideo
      source={film.source}
      thumbnailSource={film.still}
      videoThumbnail={{ showThumbnail, onThumbnailPressed: setShowThumbnail }}
      controls
      style={style}
    />
  );
}

export default {
  'thumbnail, then player': <Video />,
  'without a thumbnail': <LoadingVideo source={film.source} style={style} />,
  loading: <LoadingVideo loading style={style} />,
};
