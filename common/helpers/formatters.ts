/*
 * Hooks that give components the date and number formatters selected from the store.
 */
import { selectDateFormatter, selectNumberFormatter, useAppSelector } from '@/core/store';

export const useDateFormatter = () => useAppSelector(selectDateFormatter);
export const useNumberFormatter = () => useAppSelector(selectNumberFormatter);
