/*
 * Shows an uploaded file in the browser, and serves the PDF.js modules needed for that. The page
 * fetches the file itself: a Content-Type of exactly `text/plain` is shown as text, anything else
 * is treated as a PDF, and a failure on the way ends in a message. Pages are drawn one after the
 * other, scaled to the screen's real pixels: a container 400 wide on a screen with a ratio of 2
 * gives a canvas 800 wide. The import map resolves a name starting with #, which a browser can't
 * do by itself, and has to come before the module script.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { open, page, Refusal, Reply, type Route } from '../routes';
import { filePath, staticFile } from '../subjects/files';
import { currentDirection, currentLanguage, t } from '../texts';

/**
 * Used by the route below as well as by the imports in the page, so the two always agree.
 */
const scripts = '/files/viewer';
/**
 * Relative to this folder, so it has to change if the file moves to another depth.
 */
const scriptFolder = join(__dirname, '../../node_modules/unpdf/dist');

// Renders to canvases, because neither Android's WebView nor a sandboxed iframe has a PDF plug-in.
const showDocument = (file: string) => `
const container = document.getElementById('viewerContainer');
const element = (tag, properties) => Object.assign(document.createElement(tag), properties);

async function showPdf(data) {
  const { getDocument } = await import('${scripts}/pdfjs.mjs');
  const pdf = await getDocument({ data, useSystemFonts: true }).promise;
  container.replaceChildren();
  for (let number = 1; number <= pdf.numPages; number++) {
    const page = await pdf.getPage(number);
    const scale = (container.clientWidth * devicePixelRatio) / page.getViewport({ scale: 1 }).width;
    const viewport = page.getViewport({ scale });
    const { items } = await page.getTextContent();
    // Screen readers read a canvas's text content.
    const textContent = items.map(({ str }) => str).join(' ');
    const canvas = element('canvas', { width: viewport.width, height: viewport.height, textContent });
    container.append(canvas);
    await page.render({ canvas, viewport }).promise;
  }
}

try {
  const response = await fetch('${file}');
  if (response.headers.get('Content-Type') === 'text/plain')
    container.replaceChildren(element('pre', { textContent: await response.text() }));
  else await showPdf(await response.arrayBuffer());
} catch {
  container.replaceChildren(element('p', { textContent: ${JSON.stringify(t('There is no preview of this document.'))} }));
}`;

// Mimics the document service's viewer page, including its element ids.
const viewer = (file: string) => `<!doctype html>
<html lang="${currentLanguage()}" dir="${currentDirection()}"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${t('Document')}</title><style>
body { background: #e4e4e7; margin: 0; font: 16px system-ui, sans-serif }
nav { display: flex; gap: 8px; inset: auto 8px 8px auto; position: absolute }
#viewerContainer { inset: 0 0 40px; overflow: auto; padding: 8px; position: absolute }
#viewerContainer > * { background: #fff; box-sizing: border-box; display: block; margin: 0 0 8px; width: 100% }
p, pre { padding: 16px; white-space: pre-wrap }
#filestackBranding { bottom: 8px; left: 8px; position: absolute }
</style></head><body>
<div id="viewerContainer" tabindex="0"><p>${t('One moment…')}</p></div>
<nav><button id="openFile">${t('Open')}</button><button id="print">${t('Print')}</button><a id="download" href="${file}" download>${t('Download')}</a></nav>
<div id="filestackBranding">Document service</div>
<script type="importmap">{ "imports": { "#pdfjs-decoders": "${scripts}/pdfjs-decoders.mjs" } }</script>
<script type="module">${showDocument(file)}</script></body></html>`;

export const routes: Route[] = [
  open('GET /files/preview/:handle', ({ cloud, params }) => {
    const file = cloud.store.files.get(params.handle);
    if (!file) throw new Refusal(404, 'NotFound');
    // The ID is encoded because it becomes part of an address, which the page uses both to fetch
    // the file and for its download link.
    return page(viewer(filePath(encodeURIComponent(file.id))));
  }),
  open(`GET ${scripts}/:name`, ({ params }) => {
    // Looks for the name in the folder's own listing, so only a module directly in it can be
    // found. A name like “../package.json” equals no entry and ends in the 404 below.
    const name = readdirSync(scriptFolder).find((each) => each === params.name && each.endsWith('.mjs'));
    if (!name) throw new Refusal(404, 'NotFound');
    // Browsers run a module only if it arrives with a JavaScript type. `staticFile` is spread
    // last, so a header of the same name in it would replace this one.
    return new Reply(200, readFileSync(join(scriptFolder, name)), { 'Content-Type': 'text/javascript', ...staticFile });
  }),
];
