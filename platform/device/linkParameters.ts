/** Parses the query string of a URL. */
export const linkParameters = (url: string) => new URLSearchParams(url.split('#')[0]?.split('?')[1]);
