/** Browsers know one kind only, and not on every device. */
export async function tap(_kind?: string) {
  navigator.vibrate?.(10);
}
