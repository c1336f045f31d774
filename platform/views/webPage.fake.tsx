import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import type { PageNavigation, WebPageProps } from './webPage';

/** A page on the screen, for a test to play. Call its functions within `act`. */
export interface ShownPage extends Pick<WebPageProps, 'source' | 'sessionItems'> {
  /** What the app has run in the page, and how often it went back there. */
  scripts: string[];
  wentBack: number;
  load(): void;
  post(text: string): void;
  navigate(navigation: PageNavigation): void;
}

/** Oldest first. A page leaves with its screen. */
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
