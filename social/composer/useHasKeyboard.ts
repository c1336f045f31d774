/*
 * Rerenders a component whenever the platform's keyboard state changes, through one shared
 * subscription source.
 */
import { useSyncExternalStore } from 'react';
import { isKeyboardShown, onKeyboardChange } from '@/platform/views/keyboard';

export const useHasKeyboard = () => useSyncExternalStore(onKeyboardChange, isKeyboardShown);
