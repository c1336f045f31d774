import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import type { ScreenProps } from '@/common/navigation';
import { isWebUrl } from '@/core/rest/urls';
import { WebPage } from '@/platform/views/webPage';
import type { AppTileParams } from '../routes';

/** A tile's web page. Its URL comes from the server, and a web view would hand other schemes to other apps. */
export function AppTileScreen({ navigation, route }: ScreenProps<AppTileParams>) {
  const { title, source } = route.params?.appTile ?? {};
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  if (!source || !isWebUrl(source.url)) return null;
  return (
    <WebPage
      source={{ uri: source.url }}
      title={title}
      geolocationEnabled
      cacheEnabled={false}
      loading={<ActivityIndicator style={styles.loading} />}
    />
  );
}

const styles = StyleSheet.create({ loading: { flex: 1 } });
