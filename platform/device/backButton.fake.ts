const listeners: (() => boolean)[] = [];

export function onBackButton(listener: () => boolean) {
  listeners.push(listener);
  return () => void listeners.splice(listeners.indexOf(listener), 1);
}

/** True when the app has dealt with it and the screen stays as it decided. */
export const pressBackButton = () => listeners.toReversed().some((listener) => listener());

export const connectBackButton = (_goBack: () => boolean) => () => {};
