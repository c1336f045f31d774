/** Whether the keyboard moved the focus, which is when browsers show a focus ring. Native shows its own. */
export const isKeyboardFocus = (): boolean => false;
