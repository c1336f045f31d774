import { createContext } from 'react';

/**
 * Changes when the user opens a mounted screen again, by its tab or a link. Going back to a screen doesn't count: it
 * keeps its place, and sends no request. The navigators provide it, through `useOpenings`.
 */
export const ScreenOpenings = createContext(0);
