/** In a browser without `field-sizing`, the text scrolls inside the field. */
export const growingInput: object = { fieldSizing: 'content' };
