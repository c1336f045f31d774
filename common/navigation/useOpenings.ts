import { useState } from 'react';

/**
 * How often something that stays mounted has been opened again, for `ScreenOpenings`: each time `isOpen` becomes true, or
 * a link replaces the parameters.
 */
export function useOpenings(isOpen: boolean, params?: object) {
  const [latest, setLatest] = useState({ isOpen, params, count: 0 });
  if (latest.isOpen !== isOpen || latest.params !== params)
    setLatest({ isOpen, params, count: latest.count + Number(isOpen) });
  return latest.count;
}
