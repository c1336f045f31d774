import { useContext, useState } from 'react';
import { Platform } from 'react-native';
import { useBusy } from '@/common/helpers';
import { isOnHostOf, isWebUrl } from '@/core/rest/urls';
import { uuidV4 } from '@/platform/device/crypto';
import { openPopUp } from '@/platform/device/links';
import { buildErrorData, useAnalyticsContext } from '../../widget/analytics';
import { WidgetContext } from '../../widget/display';
import type { PreCallStep } from '../../widget/state';
import { openWebPage } from '../openWebPage';
import { storageScript } from './storageScript';

export type ListedStep = PreCallStep & { id: string; completed: boolean };

/** The page shown in the drawer, and the script that prepares its local storage. */
export type OpenPage = { title: string; link: string; script?: string };

/** The pages that an expert wants read before a call. Each counts as read once it has been opened. */
export function usePreCallSteps(preCallSteps: PreCallStep[]) {
  const { nativePreCallData = [] } = useContext(WidgetContext);
  const { onAnalyticsEvent } = useAnalyticsContext();
  const [steps, setSteps] = useState<ListedStep[]>(() =>
    preCallSteps.map((step) => ({ ...step, id: uuidV4(), completed: false })),
  );
  const [isLoading, whileLoading] = useBusy();
  const [page, setPage] = useState<OpenPage>();

  const report = (error: unknown, message: string) => onAnalyticsEvent(buildErrorData({ error, message }));

  /** The signed-in user's session, for a page of the host's own web apps. */
  async function scriptFor(link: string) {
    const source = nativePreCallData.find(({ url }) => isOnHostOf(link, url));
    if (!source || !link.startsWith('https:')) return undefined;
    const items = await whileLoading(source.data).catch((error: unknown) => {
      report(error, 'Error fetching pre call session data from parent app');
      return {};
    });
    return storageScript(items, uuidV4());
  }

  async function openStep({ id, title, link, frameable }: ListedStep) {
    if (!isWebUrl(link)) report(new Error('The URL is not that of a web page'), 'Opening link failed');
    // In a browser, only some pages can be shown in a frame, and none can get the script.
    else if (Platform.OS !== 'web') setPage({ title, link, script: await scriptFor(link) });
    else if (frameable) setPage({ title, link });
    else await openWebPage(link, openPopUp).catch((error: unknown) => report(error, 'Opening link failed'));
    setSteps((listed) => listed.map((step) => (step.id === id ? { ...step, completed: true } : step)));
  }

  return { steps, isLoading, page, openStep };
}
