import { escapeHtml } from '@/core/format/escapeHtml';

export type ChatbotSource = { html: string; baseUrl: string };

export type ChatbotPageOptions = {
  title?: string;
  /** Ends the conversation when the user sends the widget's reset command. */
  canReset?: boolean;
};

const reset = `window.onTollisUserAction = function (action) {
        if (action.utterance === '__RESET') window.unloadTollis(0, true);
      };`;

/** The page that loads the chat widget and starts it with the options. */
export function composeHtml(widgetLoaderURL: string, options: object, { title, canReset }: ChatbotPageOptions = {}) {
  return `<!DOCTYPE html>
<html>
<head>
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1.0">
  ${title ? `<title>${escapeHtml(title)}</title>` : ''}
  <script>
    window.addEventListener('tollisWidgetLoaded', function () {
      try {
        window.loadTollis(${scriptValue(options)});
        ${canReset ? reset : ''}
      } catch (error) {
        console.log(JSON.stringify(error));
      }
    });
  </script>
  <script defer src="${escapeHtml(trustedUrl(widgetLoaderURL))}"></script>
  <style>#tollis-widget-container { position: absolute; top: 0; left: 0; width: 100%; height: 100%; }</style>
</head>
<body>
  <div id="tollis-widget-container"></div>
</body>
</html>`;
}

/** Escapes "<", so that no value can close the script tag it is embedded in. */
const scriptValue = (value: object) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** Requires HTTPS: the widget's script can read the conversation, so it must not be tampered with in transit. */
function trustedUrl(url: string) {
  const { protocol, hostname } = new URL(url);
  const isLoopback = ['localhost', '127.0.0.1', '[::1]'].includes(hostname);
  if (protocol === 'https:' || (protocol === 'http:' && isLoopback)) return url;
  throw new Error('The chat is not available over a secure connection');
}
