/** Completes a URL that a user or a server wrote without "https://". The dot distinguishes "example.org:80" from "tel:1". */
export const withScheme = (url: string) =>
  /^[a-z][a-z\d+-]*:/i.test(url) ? url : `https://${url.replace(/^\/\//, '')}`;
