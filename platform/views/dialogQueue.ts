/** Shows one dialog at a time, in the order in which they are opened. */
export function createDialogQueue<Dialog>(show: (dialog: Dialog) => void) {
  const queue: Dialog[] = [];
  function showFirst() {
    const [first] = queue;
    if (first) show(first);
  }
  return {
    open(dialog: Dialog) {
      queue.push(dialog);
      if (queue.length === 1) showFirst();
    },
    /** Call it when the shown dialog has closed. */
    showNext() {
      queue.shift();
      showFirst();
    },
    showFirst,
  };
}
