/** Parses the query string of a URL. */
export const linkParameters = (address: string) => new URLSearchParams(address.split('#')[0]?.split('?')[1]);
