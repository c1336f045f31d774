import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import { inOrigin, originOf } from './pageOrigin';
import type { PageNavigation, WebPageProps } from './webPage';

/** A mounted page that a test can drive. Call its methods inside `act`. */
export interface ShownPage extends Pick<WebPageProps, 'source' | 'sessionItems'> {
  /** The scripts that the app has injected into the page, and how often it called `goBack`. */
  scripts: string[];
  wentBack: number;
  load(): void;
  post(text: string): void;
  navigate(navigation: PageNavigation): void;
  /** Simulates a page load, which runs the scripts that the app has set for every page. */
  visit(page: { url: string; localStorage: Storage; sessionStorage?: Storage }): void;
}

/** The storage of one web site, for `visit`. It outlives the views that show the site. */
export function siteStorage() {
  const items = new Map<string, string>();
  const storage: Storage = {
    get length() {
      return items.size;
    },
    key: (index) => [...items.keys()][index] ?? null,
    getItem: (name) => items.get(name) ?? null,
    setItem: (name, value) => void items.set(name, value),
    removeItem: (name) => void items.delete(name),
    clear: () => items.clear(),
  };
  return storage;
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
      visit({ url, ...storage }: Parameters<ShownPage['visit']>[0]) {
        const { source, scriptBeforeContent = '', scriptAfterLoad = '' } = current();
        const page = { ...storage, location: { origin: originOf(url) } };
        for (const script of [scriptBeforeContent, scriptAfterLoad]) {
          new Function('window', inOrigin(originOf(source.uri), script))(page);
        }
      },
    });
    shownPages.push(shown);
    return () => void shownPages.splice(shownPages.indexOf(shown), 1);
  }, [page]);

  return <View testID={testID}>{isLoading && loading}</View>;
}
