/*
 * Wraps a title and some HTML into a complete page with a shared style. The title is escaped here
 * because it appears twice, in the head and as the h1. The style is put together once at load, but
 * language and direction are read on each call, so `layout` has to be called while a request is
 * handled, not in a constant. `ownStyle` follows the shared style, and so wins over rules of equal
 * specificity.
 */
import { escapeHtml } from '@/core/format/escapeHtml';
import { page, type Reply } from '../routes';
import { currentDirection, currentLanguage } from '../texts';

/** As in the app. Roboto comes from `/fonts.css`. */
export const fontFamily = '-apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, sans-serif';

/**
 * Browsers draw a legend on the top border of its fieldset. Floating it at full width moves it
 * inside the white card, and the `clear` on the next element makes that start below it. Text
 * fields fill the width, while radio buttons, checkboxes and file inputs are left out of that
 * rule. Long words may break anywhere, so that they don't widen the page on a phone.
 */
const style = `
:root { color-scheme: light; font: 16px/1.5 ${fontFamily}; color: #262c32; background: #f1f8fb }
* { box-sizing: border-box }
body { margin: 0 auto; overflow-wrap: anywhere; max-width: 36rem; padding: 1.5rem 1.25rem 3rem }
h1 { font-size: 1.5rem; line-height: 1.25; margin: 0 0 1rem }
h2 { font-size: 1.1rem; margin: 1.5rem 0 .25rem }
a { color: #1c4b80 }
article, fieldset { background: #fff; border: 0; border-radius: 14px; box-shadow: 0 1px 4px #1c4b8022; margin: 0 0 1rem; padding: 1rem 1.25rem }
legend { float: left; padding: 0; font-weight: 600; margin-bottom: .5rem; width: 100% }
legend + * { clear: both }
label { display: flex; gap: .75rem; align-items: center; min-height: 44px }
input:not([type=radio], [type=checkbox], [type=file]), textarea { border: 1px solid #959ab4; border-radius: 8px; font: inherit; padding: .6rem .75rem; width: 100% }
input[type=radio], input[type=checkbox] { accent-color: #1c4b80; height: 20px; margin: 0; width: 20px }
button, .button { background: #1c4b80; border: 0; border-radius: 999px; color: #fff; align-items: center; cursor: pointer; display: inline-flex; font: inherit; font-weight: 600; min-height: 44px; padding: .6rem 1.5rem; text-decoration: none }
button:disabled { background: #959ab4; cursor: default }
.quiet { background: none; color: #1c4b80 }
small, .note { color: #637585 }
img { border-radius: 14px; display: block; height: auto; margin-bottom: 1rem; max-width: 100% }
:focus-visible { outline: 3px solid #30d4ff; outline-offset: 2px }`;

/** The layout of the server's HTML pages. `content` is HTML, so the caller must escape any text in it. */
export const layout = (title: string, content: string, ownStyle = ''): Reply =>
  page(`<!doctype html>
<html lang="${currentLanguage()}" dir="${currentDirection()}"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title><link rel="stylesheet" href="/fonts.css"><style>${style}${ownStyle}</style></head>
<body><main><h1>${escapeHtml(title)}</h1>${content}</main></body></html>`);
