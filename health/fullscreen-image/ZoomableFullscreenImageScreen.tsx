import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Spinner } from '@/common/loading/Spinner';
import type { ScreenProps } from '@/common/navigation';
import { LoadFailure } from '@/common/states';
import { Picture } from '@/platform/media/picture';
import type { ProfileImageParams } from '../routes';
import { photoTitle } from './navigationOptions';
import { PanZoomView } from './PanZoomView';

export default function ZoomableFullscreenImageScreen({ route }: ScreenProps<ProfileImageParams>) {
  const { source, authorName } = route.params ?? {};
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  if (!source?.uri || status === 'failed') return <LoadFailure isPart onRetry={() => setStatus('loading')} />;
  return (
    <PanZoomView>
      <Picture
        testID="fullScreenImage"
        accessibilityLabel={photoTitle(authorName)}
        source={source}
        resizeMode="contain"
        onLoad={() => setStatus('ready')}
        onError={() => setStatus('failed')}
        style={styles.image}
      />
      {status === 'loading' && <Spinner style={StyleSheet.absoluteFill} />}
    </PanZoomView>
  );
}

const styles = StyleSheet.create({ image: { width: '100%', aspectRatio: 1 } });
