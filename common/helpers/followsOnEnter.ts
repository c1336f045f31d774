import { Platform } from 'react-native';

type KeyDown = { key: string; currentTarget: HTMLElement; preventDefault(): void };

/** For touchables with the role of a link: a browser follows by the Enter key only those that have an address. */
export const followsOnEnter: object =
  Platform.OS === 'web'
    ? {
        onKeyDownCapture(event: KeyDown) {
          if (event.key !== 'Enter') return;
          event.preventDefault();
          event.currentTarget.click();
        },
      }
    : {};
