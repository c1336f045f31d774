import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import type { PageNavigation, WebPageProps } from './webPage';

/** A mounted page that a test can drive. Call its methods inside `act`. */
export interface ShownPage extends Pick<WebPageProps, 'source' | 'sessionItems'> {
  /** The scripts that the app has injected into the page, and how often it called `goBack`. */
  scripts: string[];
  wentBack: number;
  load(): void;
  post(text: string): void;
  navigate(navigation: PageNavigation): void;
}

/** Oldest first. A page is removed when it unmounts. */
export const shownPages: ShownPage[] = [];

export function WebPage({ ref, loading, testID, ...props }: WebPageProps) {
  const [isLoading, setIsLoading] = useState(true);
  const current = useEffectEvent(() => props);
  const [page] = useState<Pick<ShownPage, 'scripts' | 'wentBack'>>(() => ({ scripts: [], wentBack: 0 }));

  useImperativeHandle(
    ref,
    () => ({
      goBack: () => void page.wentBack++,
      run: (script) => void page.scripts.push(script),
    }),
    [page],
  );

  useEffect(() => {
    const shown: ShownPage = Object.assign(page, {
      source: current().source,
      sessionItems: current().sessionItems,
      load() {
        setIsLoading(false);
        current().onLoadEnd?.();
      },
      post: (text: string) => current().onMessage?.(text),
      navigate: (navigation: PageNavigation) => current().onNavigation?.(navigation),
    });
    shownPages.push(shown);
    return () => void shownPages.splice(shownPages.indexOf(shown), 1);
  }, [page]);

  return <View testID={testID}>{isLoading && loading}</View>;
}
