import { Platform } from 'react-native';

/** Android uses `elevation`. The other platforms use a `boxShadow`. */
export const shadow = (elevation: number, color: string, offset: number, radius: number) =>
  Platform.OS === 'android' ? { elevation } : { boxShadow: `0px ${offset}px ${radius}px ${color}` };
