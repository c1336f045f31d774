import { useEffect, useEffectEvent, useState } from 'react';
import { Image } from 'react-native';
import { isBitmap } from './bitmap';
import type { PictureProps, PictureSource } from './picture';

type Fetched = {
  url: Promise<string>;
  users: number;
};

/** Fetched images by URL and headers. Components share one object URL, and the last to unmount revokes it. */
const fetched = new Map<string, Fetched>();

const hasHeaders = ({ headers = {} }: PictureSource) => Object.keys(headers).length > 0;

async function fetchPicture(source: PictureSource) {
  const { uri = '', headers, cache } = source;
  if (!hasHeaders(source)) {
    // Refreshes the browser's cache. Other origins rarely allow CORS, so the response itself can't be read.
    await fetch(uri, { cache: 'reload', mode: 'no-cors' });
    return uri;
  }
  const response = await fetch(uri, { headers, cache: cache === 'reload' ? 'reload' : 'default' });
  if (!response.ok) throw new Error(`The image's response has status ${response.status}`);
  return URL.createObjectURL(await response.blob());
}

function borrow(key: string, source: PictureSource) {
  const picture = fetched.get(key) ?? { url: fetchPicture(source), users: 0 };
  fetched.set(key, picture);
  picture.users++;
  const forget = () => {
    if (fetched.get(key) === picture) fetched.delete(key);
  };
  // Otherwise the image couldn't be requested again while any component still shows its failure.
  picture.url.catch(forget);
  return {
    url: picture.url,
    giveBack() {
      if (--picture.users) return;
      forget();
      picture.url.then(URL.revokeObjectURL, () => undefined);
    },
  };
}

const needsFetch = (source: PictureSource) => Boolean(source.uri) && (hasHeaders(source) || source.cache === 'reload');

/** The URL for rendering the image outside `Picture`, once it is known. */
export function usePictureUrl(source: PictureSource, onError?: () => void) {
  const key = needsFetch(source) ? JSON.stringify([source.uri, source.headers, source.cache]) : undefined;
  const [found, setFound] = useState<{ key: string; url: string }>();

  const borrowNow = useEffectEvent((key: string) => borrow(key, source));
  const fail = useEffectEvent(() => onError?.());

  useEffect(() => {
    if (!key) return;
    let isShown = true;
    const { url, giveBack } = borrowNow(key);
    url.then(
      (url) => isShown && setFound({ key, url }),
      () => isShown && fail(),
    );
    return () => {
      isShown = false;
      giveBack();
    };
  }, [key]);

  return key ? (found?.key === key ? found.url : undefined) : source.uri;
}

export function Picture({ source, plain: _, onLoadStart, onLoadEnd, onError, ...props }: PictureProps) {
  const uri = usePictureUrl(isBitmap(source) ? {} : source, () => {
    onError?.();
    onLoadEnd?.();
  });
  const isFetching = !isBitmap(source) && needsFetch(source) && uri === undefined;
  const start = useEffectEvent(() => onLoadStart?.());
  useEffect(() => {
    if (isFetching) start();
  }, [isFetching]);
  return (
    <Image
      {...props}
      role={props.accessibilityLabel ? 'img' : undefined}
      source={isBitmap(source) ? source : { uri }}
      onLoadStart={onLoadStart}
      onLoadEnd={onLoadEnd}
      onError={({ nativeEvent }) => onError?.(String(nativeEvent.error))}
    />
  );
}
