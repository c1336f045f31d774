/** What an address says between "?" and "#". */
export const linkParameters = (address: string) => new URLSearchParams(address.split('#')[0]?.split('?')[1]);
