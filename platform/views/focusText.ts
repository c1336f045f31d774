/** Focuses an element that may be no control, without adding it to the tab order or showing a focus ring. */
export function focusText(element: HTMLElement) {
  if (element.tabIndex < 0) {
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
  return document.activeElement === element;
}
