import { escapeHtml } from '@/core/shared/escapeHtml';
import { open, page, Refusal, type Route } from '../routes';

// Mimics the document service's viewer page, including its element ids.
const viewer = (file: string, type: string) => `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>Document</title><style>
body { background: #fff; margin: 0; font: 16px system-ui, sans-serif }
header { background: #38383d; display: flex; gap: 8px; height: 32px; justify-content: end; padding: 8px }
#viewerContainer { inset: 48px 0 40px; position: absolute }
#viewerContainer > * { border: 0; height: 100%; width: 100% }
#filestackBranding { bottom: 0; position: absolute }
</style></head><body>
<header><button id="openFile">Open</button><button id="print">Print</button><a id="download" href="${file}" download>Download</a></header>
<div id="viewerContainer"><object data="${file}" type="${escapeHtml(type)}"><p>This browser can’t show the document.</p></object></div>
<div id="filestackBranding">Document service</div></body></html>`;

export const routes: Route[] = [
  open('GET /files/preview/:handle', ({ cloud, params }) => {
    const file = cloud.store.files.get(params.handle);
    if (!file) throw new Refusal(404, 'NotFound');
    return page(viewer(`/v1/files/${file.id}`, file.type));
  }),
];
