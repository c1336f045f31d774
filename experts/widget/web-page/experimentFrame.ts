import { useEffect, useState } from 'react';
import { asRecord, asString, type Fields, recordOf } from '@/core/validation/untrustedData';
import { originOf } from '@/platform/views/pageOrigin';
import { useEnvironment, type WidgetEnvironment } from '../client';
import { getGaClientId } from './webAnalytics';

const source = 'connect-widget';

/** What the frame sends. */
export const MessageTypesIframeSend = { OPTIMIZE_VARIANTS: 'optimizeVariants', WINDOW_READY: 'windowReady' } as const;

/** What the frame receives. */
export const MessageTypesIframeReceive = { CLIENT_ID: 'clientID' } as const;

export const isVariantsMessage = ({ type }: Fields) => type === MessageTypesIframeSend.OPTIMIZE_VARIANTS;
export const isWindowReadyMessage = ({ type }: Fields) => type === MessageTypesIframeSend.WINDOW_READY;
export const isClientIdMessage = ({ type }: Fields) => type === MessageTypesIframeReceive.CLIENT_ID;

type Experiments = { variants: Record<string, string>; loaded: boolean };

export const variantsMessage = (variants: Experiments['variants'], loaded: boolean) => ({
  type: MessageTypesIframeSend.OPTIMIZE_VARIANTS,
  source,
  variants,
  loaded,
});

const readVariants = recordOf(asString);

function parse(text: unknown) {
  try {
    return asRecord(JSON.parse(String(text)));
  } catch {
    // Other scripts of the page send messages too, in any form.
    return undefined;
  }
}

type Host = Pick<WidgetEnvironment, 'targetIframeHost' | 'widgetVersion'>;

/**
 * Adds a hidden frame that decides the variants of the widget's experiments. To recognise the user, it needs the client
 * id of the page's analytics. Returns a function that removes the frame.
 */
export function openExperimentFrame(
  { targetIframeHost, widgetVersion }: Host,
  onChange: (experiments: Experiments) => void,
) {
  const origin = originOf(targetIframeHost) ?? '';
  const frame = document.createElement('iframe');
  frame.id = 'connect-iframe';
  frame.src = `${targetIframeHost}/${widgetVersion}/iframe.html`;
  Object.assign(frame.style, { visibility: 'hidden', position: 'fixed', zIndex: '1' });

  let clientId: string | undefined;
  let isReady = false;
  let isSent = false;
  function sendClientId() {
    if (isSent || !isReady || !clientId) return;
    isSent = true;
    frame.contentWindow?.postMessage(JSON.stringify({ type: MessageTypesIframeReceive.CLIENT_ID, clientId }), origin);
  }

  function onMessage(event: MessageEvent) {
    const message = event.origin === origin ? parse(event.data) : undefined;
    if (message?.source !== source) return;
    if (isVariantsMessage(message))
      onChange({ variants: readVariants(message.variants) ?? {}, loaded: message.loaded === true });
    if (isWindowReadyMessage(message)) {
      isReady = true;
      sendClientId();
    }
  }

  window.addEventListener('message', onMessage);
  document.body.append(frame);
  getGaClientId((id) => {
    clientId = id;
    sendClientId();
  });
  return () => {
    window.removeEventListener('message', onMessage);
    frame.remove();
  };
}

/** The value for the `OptimizeContext` of a widget in a web page. */
export function useOptimizeIframe() {
  const { targetIframeHost, widgetVersion } = useEnvironment();
  const [experiments, setExperiments] = useState<Experiments>({ variants: {}, loaded: false });
  useEffect(
    () => openExperimentFrame({ targetIframeHost, widgetVersion }, setExperiments),
    [targetIframeHost, widgetVersion],
  );
  return experiments;
}
