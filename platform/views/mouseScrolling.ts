/** A mouse that moves less than this many pixels while its button is down still clicks. */
const dragThreshold = 8;

/**
 * Web only. Lets a mouse drag a sideways row. The wheel is the browser's: alone it scrolls the page, and with Shift the
 * row. Returns a function that removes the listeners.
 */
export function addMouseScrolling(row: HTMLElement) {
  const listeners = new AbortController();
  const { signal } = listeners;
  followDrags(row, signal);
  row.addEventListener('focusin', revealKeyboardFocus, { signal });
  return () => listeners.abort();
}

function followDrags(row: HTMLElement, signal: AbortSignal) {
  let start: { x: number; y: number; scrollLeft: number } | undefined;
  let isDragging = false;

  function press({ pointerType, button, clientX, clientY }: PointerEvent) {
    // The browser already scrolls for touch.
    if (pointerType === 'mouse' && button === 0) start = { x: clientX, y: clientY, scrollLeft: row.scrollLeft };
  }

  function move({ clientX, clientY, pointerId }: PointerEvent) {
    if (!start) return;
    if (!isDragging && Math.hypot(clientX - start.x, clientY - start.y) < dragThreshold) return;
    isDragging = true;
    row.setPointerCapture(pointerId);
    row.style.cursor = 'grabbing';
    row.scrollLeft = start.scrollLeft - (clientX - start.x);
  }

  function release() {
    if (!start) return;
    start = undefined;
    row.style.cursor = '';
    // The click that ends a drag follows in the same task.
    setTimeout(() => {
      isDragging = false;
    });
  }

  function swallowClickAfterDrag(event: MouseEvent) {
    if (!isDragging) return;
    event.preventDefault();
    event.stopPropagation();
  }

  row.addEventListener('pointerdown', press, { signal });
  // Listen on the window: a fast mouse leaves the row before its first move event.
  window.addEventListener('pointermove', move, { signal });
  window.addEventListener('pointerup', release, { signal });
  window.addEventListener('pointercancel', release, { signal });
  row.addEventListener('click', swallowClickAfterDrag, { signal, capture: true });
  // Otherwise the browser would drag an image or link out of the row.
  row.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
}

/** The browser leaves a focused item cut off as long as a part of it is visible. */
function revealKeyboardFocus({ target }: FocusEvent) {
  if (target instanceof HTMLElement && target.matches(':focus-visible'))
    target.scrollIntoView({ block: 'nearest', inline: 'nearest' });
}
