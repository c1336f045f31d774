import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Moves the keyboard and screen reader focus to a step of a dialog when it mounts. A no-op on native. */
export function useStepFocus(_step: RefObject<View | null>) {}
