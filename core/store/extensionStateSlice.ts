/*
 * Keeps one number, which starts as the time when the module loaded and is replaced by each
 * dispatched payload.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export const extensionStateSlice = createSlice({
  name: 'extensionState',
  initialState: { lastSyncEventTimestamp: Date.now() },
  reducers: {
    syncEvent(state, { payload }: PayloadAction<number>) {
      state.lastSyncEventTimestamp = payload;
    },
  },
});

export const { syncEvent } = extensionStateSlice.actions;
