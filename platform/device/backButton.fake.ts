const listeners: (() => boolean)[] = [];

export function onBackButton(listener: () => boolean) {
  listeners.push(listener);
  return () => void listeners.splice(listeners.indexOf(listener), 1);
}

/** Returns true if a listener handled the press. */
export const pressBackButton = () => listeners.toReversed().some((listener) => listener());

export const connectBackButton = (_goBack: () => boolean) => () => {};
