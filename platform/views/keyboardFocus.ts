/** Whether the keyboard brought the focus to where it is: only then a browser shows it. Phones do that themselves. */
export const isKeyboardFocus = (): boolean => false;
