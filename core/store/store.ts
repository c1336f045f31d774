import { combineSlices, configureStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { featuresSlice } from '@/core/features/featuresSlice';
import { preferencesSlice } from '@/core/preferences/preferencesSlice';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import { selectCurrentUserId } from './appStateSelectors';
import { appStateSlice } from './appStateSlice';
import { extensionStateSlice } from './extensionStateSlice';

/**
 * Slices of higher layers. Each augments this interface and calls `slice.injectInto(rootReducer)`, whose selectors work
 * even before the first action has reached the slice.
 */
// biome-ignore lint/suspicious/noEmptyInterface: features add their slices by module augmentation
// biome-ignore lint/style/useConsistentTypeDefinitions: only an interface can be augmented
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

/** A no-op that some sign-in paths call. The user id reaches the store through `authSignIn`. */
export const setAuthUserId = (_userId: string) => {};
