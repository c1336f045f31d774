/** Browsers have only one kind of vibration, and not on every device. */
export async function tap(_kind?: string) {
  navigator.vibrate?.(10);
}
