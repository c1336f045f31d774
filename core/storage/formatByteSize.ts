const units = ['KiB', 'MiB', 'GiB'];

/** For error reports, so the decimal separator is a full stop in every locale. */
export function formatByteSize(count: number) {
  if (count < 1024) return `${count} bytes`;
  const step = Math.min(Math.floor(Math.log2(count) / 10), units.length);
  return `${(Math.round((count / 1024 ** step) * 100) / 100).toFixed(2)} ${units[step - 1]}`;
}
