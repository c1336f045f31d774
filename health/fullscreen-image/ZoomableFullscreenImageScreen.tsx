import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Spinner } from '@/common/loading/Spinner';
import type { ScreenProps } from '@/common/navigation';
import { LoadFailure } from '@/common/states';
import { Picture } from '@/platform/media/picture';
import type { ProfileImageParams } from '../routes';
import { photoTitle } from './navigationOptions';
import { PanZoomView } from './PanZoomView';

/** In pixels. Android ends an app that draws an image of more than 100 MB. */
const maximumWidth = 4096;

export default function ZoomableFullscreenImageScreen({ route }: ScreenProps<ProfileImageParams>) {
  const { source, authorName } = route.params ?? {};
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  const { width, scale } = useWindowDimensions();
  // A phone loads an image with only as many pixels as its view has. So the view is larger than it is shown, or the
  // image would be blurred when the user zooms in.
  const enlargement = Math.min(3, maximumWidth / (width * scale));
  if (!source?.uri || status === 'failed') return <LoadFailure isPart onRetry={() => setStatus('loading')} />;
  return (
    <PanZoomView>
      <View style={styles.frame}>
        <Picture
          testID="fullScreenImage"
          accessibilityLabel={photoTitle(authorName)}
          source={source}
          resizeMode="contain"
          onLoad={() => setStatus('ready')}
          onError={() => setStatus('failed')}
          style={{ width: `${100 * enlargement}%`, aspectRatio: 1, transform: [{ scale: 1 / enlargement }] }}
        />
      </View>
      {status === 'loading' && <Spinner style={StyleSheet.absoluteFill} />}
    </PanZoomView>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
});
