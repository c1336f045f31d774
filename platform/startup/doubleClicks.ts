/**
 * The first click of a double click can close or open a screen. The second one then hits what is there now, and must not
 * press it.
 */
let pressed: Element | null = null;
addEventListener(
  'click',
  (event) => {
    const target = event.target instanceof Element ? event.target.closest('a, button, [role], [tabindex]') : null;
    if (event.detail < 2) pressed = target;
    else if (target !== pressed) {
      event.stopPropagation();
      event.preventDefault();
    }
  },
  { capture: true },
);
