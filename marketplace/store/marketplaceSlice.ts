/*
 * Keeps the marketplace lists in a Redux slice and defines the thunks that fill them. A thunk
 * calls the API, and its reducers mark the list as started, store the page or mark the failure.
 * Module lists can be loaded by anyone, while operations on the user's own tiles and enrolments
 * run inside `whileSignedIn` and are skipped when nobody is signed in. Signing out or an expired
 * session puts the whole slice back to its initial state.
 */
import { asyncThunkCreator, buildCreateSlice, isAnyOf } from '@reduxjs/toolkit';
import { isSessionEnded } from '@/core/errors';
import { whileSignedIn } from '@/core/session';
import { authExpiredSession, authSignOut, getAuthUserId, rootReducer, store } from '@/core/store';
import * as api from './marketplaceApi';
import {
  addPage,
  initialState,
  type MarketplaceState,
  marketplaceResourcesAdapter,
  markFailed,
  markStarted,
  moduleList,
  programEnrollmentAdapter,
  tileResourceAdapter,
} from './marketplaceState';
import {
  AddMode,
  type MarketplaceListId,
  type MarketplaceResourceType,
  ResultStatus,
  type TileResource,
} from './marketplaceTypes';

declare module '@/core/store/store' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: only an interface can be augmented
  interface InjectedSlices {
    marketplace: MarketplaceState;
  }
}

/** The slice has no state in the store until the first action after this file has loaded. */
export const selectMarketplace = ({ marketplace = initialState }: { marketplace?: MarketplaceState }) => marketplace;

/**
 * Reads the app's own store and not the thunk's `getState`, so the cursors come from there
 * wherever a thunk is dispatched.
 */
const currentState = (): MarketplaceState => selectMarketplace(store.getState());

/**
 * A list that was never loaded has a null cursor, so `Append` then starts at the first page as
 * well.
 */
const cursorOf = ({ cursor }: { cursor: string | null }, addMode: AddMode) =>
  addMode === AddMode.Append ? cursor : null;

/** Skips an operation, without any action, while nobody is signed in. */
const signedInOnly = { condition: () => getAuthUserId() !== '' };

type ModulePage = api.ModuleSearch & { listId: MarketplaceListId; addMode: AddMode };

// The thunks are part of the slice, so that importing one also adds the reducer to the store.
const marketplaceSlice = buildCreateSlice({ creators: { asyncThunk: asyncThunkCreator } })({
  name: 'marketplace',
  initialState,
  reducers(create) {
    // Builds the thunk for one type of module. The cursor is read after the pending reducer has
    // run, which is fine because that reducer changes just the status.
    const modulePages = (type: MarketplaceResourceType, fetchPage: typeof api.fetchAppTiles) =>
      create.asyncThunk(
        (page: ModulePage) => fetchPage(page, cursorOf(moduleList(currentState(), type, page.listId), page.addMode)),
        {
          pending: (state, { meta: { arg } }) => markStarted(moduleList(state, type, arg.listId), arg.addMode),
          fulfilled(state, { meta: { arg }, payload }) {
            const list = moduleList(state, type, arg.listId);
            // Old items are removed when the new page has arrived, not at the start. They stay
            // visible during a refetch and remain if it fails.
            if (arg.addMode === AddMode.Replace) marketplaceResourcesAdapter.removeAll(list.values);
            addPage(marketplaceResourcesAdapter, list, payload);
          },
          rejected: (state, { meta: { arg } }) => markFailed(moduleList(state, type, arg.listId)),
        },
      );

    return {
      _reset: create.reducer(() => initialState),

      fetchMarketplaceAppTileResources: modulePages('AppTile', api.fetchAppTiles),
      fetchMarketplaceProgramResources: modulePages('Program', api.fetchPrograms),

      // The user's own lists only grow: `Replace` starts at the first page, but removes nothing.
      fetchInstalledResources: create.asyncThunk(
        (addMode: AddMode) =>
          whileSignedIn(() => api.fetchInstalledTiles(cursorOf(currentState().installedResources, addMode))),
        {
          options: signedInOnly,
          // `Append` is passed whatever the argument was: a list that loaded before shows
          // `FetchMore` and not `Refetching`, in line with its items being kept.
          pending: (state) => markStarted(state.installedResources, AddMode.Append),
          fulfilled: (state, { payload }) => addPage(tileResourceAdapter, state.installedResources, payload),
          rejected: (state) => markFailed(state.installedResources),
        },
      ),
      fetchProgramEnrollments: create.asyncThunk(() => whileSignedIn(api.fetchEnrollments), {
        options: signedInOnly,
        pending: (state) => markStarted(state.programEnrollments, AddMode.Append),
        fulfilled: (state, { payload }) => addPage(programEnrollmentAdapter, state.programEnrollments, payload),
        rejected: (state) => markFailed(state.programEnrollments),
      }),

      fetchResourceById: create.asyncThunk((id: string) => whileSignedIn(() => api.fetchApplication(id)), {
        options: signedInOnly,
        // Adds or replaces this one tile and leaves the list's cursor and status alone.
        fulfilled(state, { payload }) {
          tileResourceAdapter.setOne(state.installedResources.values, payload);
        },
      }),
      fetchWebAppletById: create.asyncThunk(api.fetchModule, {
        // Shares the Home list and its status with the page thunk. `Replace` here affects the
        // status; the items already in the list are kept.
        pending: (state) => markStarted(state.marketplaceAppTileHomeList, AddMode.Replace),
        fulfilled({ marketplaceAppTileHomeList: list }, { payload }) {
          // The payload is undefined for a module without a usable source. The fetch still counts
          // as a success.
          if (payload) marketplaceResourcesAdapter.setOne(list.values, payload);
          list.status = ResultStatus.Success;
        },
        rejected: (state) => markFailed(state.marketplaceAppTileHomeList),
      }),
      fetchProgramById: create.asyncThunk(api.fetchModule, {
        // Unlike the thunk above, this one doesn't touch the list's status, neither on success nor
        // on failure.
        fulfilled(state, { payload }) {
          if (payload) marketplaceResourcesAdapter.setOne(state.marketplaceProgramHomeList.values, payload);
        },
      }),

      installMarketplaceResource: create.asyncThunk(
        (resource: api.Installable) => whileSignedIn(() => api.install(resource)),
        {
          options: signedInOnly,
          // The payload is the installed source, and `slug` tells a programme from a tile. The
          // enrolment record is made up locally, with status active and the device's time as
          // creation date, until a later fetch replaces it. Installing module-first-5k stores it
          // under first-5k.
          fulfilled(state, { meta: { arg }, payload }) {
            if ('slug' in payload)
              programEnrollmentAdapter.setOne(state.programEnrollments.values, {
                programSlug: payload.slug,
                status: 'active',
                creationDate: new Date().toISOString(),
                enrollmentScheduledTime: arg.enrollmentScheduledTime,
              });
            else if (payload.type === 'WebApplet') tileResourceAdapter.setOne(state.installedResources.values, payload);
          },
        },
      ),
      uninstallMarketplaceResource: create.asyncThunk(
        (tile: TileResource) => whileSignedIn(() => api.uninstall(tile)),
        {
          options: signedInOnly,
          // The tile goes before the server has answered. `meta.arg` holds the whole tile, which
          // is what the rejected reducer needs to bring it back.
          pending(state, { meta }) {
            tileResourceAdapter.removeOne(state.installedResources.values, meta.arg.id);
          },
          rejected(state, { meta, error }) {
            // If the session has ended, the slice was reset and may belong to another user by now,
            // so the tile must not return.
            if (!isSessionEnded(error)) tileResourceAdapter.setOne(state.installedResources.values, meta.arg);
          },
        },
      ),
    };
  },
  // After an expired session, another user can sign in without a sign-out in between.
  extraReducers: (builder) => builder.addMatcher(isAnyOf(authSignOut, authExpiredSession), () => initialState),
}).injectInto(rootReducer);

/**
 * The uninstall thunk is exported under another name, but its actions still have types that start
 * with marketplace/uninstallMarketplaceResource.
 */
export const {
  fetchMarketplaceAppTileResources,
  fetchMarketplaceProgramResources,
  fetchInstalledResources,
  fetchProgramEnrollments,
  fetchResourceById,
  fetchWebAppletById,
  fetchProgramById,
  installMarketplaceResource,
  uninstallMarketplaceResource: uninstallApplet,
} = marketplaceSlice.actions;

export const marketplaceActions = { _reset: marketplaceSlice.actions._reset };
