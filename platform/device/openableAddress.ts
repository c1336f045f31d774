const protocols = ['http:', 'https:', 'mailto:', 'tel:'];

/** Whether the text is a whole address of a page, mailbox or telephone, not a script, a file or a page of this app. */
export function isOpenable(address: string) {
  try {
    return protocols.includes(new URL(address).protocol);
  } catch {
    return false;
  }
}
