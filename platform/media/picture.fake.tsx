import { createElement, useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { isBitmap } from './bitmap';
import type { PictureProps, PictureSource } from './picture';

export const usePictureUrl = (source: PictureSource) => source.uri;

/** A plain `img` on which tests fire "load" and "error". `data-source` exposes the headers and cache mode. */
export function Picture({
  source,
  accessibilityLabel = '',
  testID,
  style,
  onLoadStart,
  onLoad,
  onLoadEnd,
  onError,
}: PictureProps) {
  const key = JSON.stringify(source);
  const start = useEffectEvent(() => onLoadStart?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: `onLoadStart` must fire again for each new source
  useEffect(() => start(), [key]);
  return createElement('img', {
    src: isBitmap(source) ? 'bitmap' : source.uri,
    'data-source': key,
    'data-testid': testID,
    alt: accessibilityLabel,
    style: StyleSheet.flatten(style),
    onLoad: () => [onLoad?.(), onLoadEnd?.()],
    onError: () => [onError?.(), onLoadEnd?.()],
  });
}
