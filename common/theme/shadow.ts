import { Platform } from 'react-native';

/** Android draws a shadow by its height above the page; the others by its colour, distance and blur. */
export const shadow = (elevation: number, color: string, offset: number, radius: number) =>
  Platform.OS === 'android' ? { elevation } : { boxShadow: `0px ${offset}px ${radius}px ${color}` };
