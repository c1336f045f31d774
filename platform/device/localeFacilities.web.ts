/** A browser formats everything by itself. */
export function loadLocalePolyfills() {}
