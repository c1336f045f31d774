import { combineSlices, configureStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { featuresSlice } from '@/core/features/featuresSlice';
import { preferencesSlice } from '@/core/preferences/preferencesSlice';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import { selectCurrentUserId } from './appStateSelectors';
import { appStateSlice } from './appStateSlice';
import { extensionStateSlice } from './extensionStateSlice';

/**
 * Slices of the rooms above. Each declares itself here and joins with `slice.injectInto(rootReducer)`, whose
 * selectors also work before the first action has reached it.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the rooms add their slices to it
// biome-ignore lint/style/useConsistentTypeDefinitions: the same
export interface InjectedSlices {}

export const rootReducer = combineSlices(
  appStateSlice,
  extensionStateSlice,
  featuresSlice,
  preferencesSlice,
).withLazyLoadedSlices<InjectedSlices>();

export const buildStore = () => configureStore({ reducer: rootReducer });

export const store = buildStore();

resetBeforeTest(() => {
  store.replaceReducer(() => rootReducer(undefined, { type: 'reset' }));
  store.replaceReducer(rootReducer);
});

export type Store = typeof store;
export type RootState = ReturnType<typeof store.getState>;

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<Store['dispatch']>();

/** The signed-in user's id, for code outside components; empty when there is none. */
export const getAuthUserId = () => selectCurrentUserId(store.getState()) ?? '';

/** Changes nothing: the user gets into the store with the session (`authSignIn`). Some sign-in paths call it. */
export const setAuthUserId = (_userId: string) => {};
