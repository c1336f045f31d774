/*
 * Defines the shape of the marketplace state and the helpers that change it. Each list combines
 * normalised items, the cursor of its next page and a status. The helpers modify the list they are
 * given, so they have to be called inside a reducer, on an Immer draft.
 */
import { createEntityAdapter, type EntityAdapter, type EntityState } from '@reduxjs/toolkit';
import {
  AddMode,
  type MarketplaceListId,
  type MarketplaceResource,
  type MarketplaceResourceType,
  type ProgramEnrollmentRecord,
  type ResourcePage,
  ResultStatus,
  type TileResource,
} from './marketplaceTypes';

export type MarketplaceListState<Value> = {
  values: EntityState<Value, string>;
  cursor: string | null;
  status: ResultStatus;
};

export const marketplaceResourcesAdapter = createEntityAdapter<MarketplaceResource>();
export const tileResourceAdapter = createEntityAdapter<TileResource>();
/**
 * Enrolments are keyed by programme, so a second record with the same slug replaces the first.
 */
export const programEnrollmentAdapter = createEntityAdapter({
  selectId: ({ programSlug }: ProgramEnrollmentRecord) => programSlug,
});

const emptyList = <Value>(adapter: EntityAdapter<Value, string>): MarketplaceListState<Value> => ({
  values: adapter.getInitialState(),
  cursor: null,
  status: ResultStatus.Initial,
});

/**
 * Also serves as the reset value and as the selector's default. Code outside a reducer must not
 * modify it.
 */
export const initialState = {
  marketplaceAppTileHomeList: emptyList(marketplaceResourcesAdapter),
  marketplaceAppTileSeeAllList: emptyList(marketplaceResourcesAdapter),
  marketplaceProgramHomeList: emptyList(marketplaceResourcesAdapter),
  marketplaceProgramSeeAllList: emptyList(marketplaceResourcesAdapter),
  installedResources: emptyList(tileResourceAdapter),
  programEnrollments: emptyList(programEnrollmentAdapter),
};

export type MarketplaceState = typeof initialState;

/**
 * Builds the field name from its parts: 'AppTile' and 'SeeAll' give marketplaceAppTileSeeAllList.
 * A new type or list ID therefore needs fields that follow this pattern.
 */
export const moduleList = (state: MarketplaceState, type: MarketplaceResourceType, listId: MarketplaceListId) =>
  state[`marketplace${type}${listId}List`];

/** The status `Error` stays until a fetch succeeds. */
export function markStarted(list: { status: ResultStatus }, addMode: AddMode) {
  // A list that is already loading keeps its status, so a second fetch doesn't change what is
  // shown.
  if (list.status === ResultStatus.Initial) list.status = ResultStatus.Loading;
  else if (list.status === ResultStatus.Success)
    list.status = addMode === AddMode.Append ? ResultStatus.FetchMore : ResultStatus.Refetching;
}

/**
 * If the list is `Initial`, it was reset after the fetch started. The failure belongs to the previous user, so ignore
 * it.
 */
export function markFailed(list: { status: ResultStatus }) {
  if (list.status !== ResultStatus.Initial) list.status = ResultStatus.Error;
}

export function addPage<Value>(
  adapter: EntityAdapter<Value, string>,
  list: MarketplaceListState<Value>,
  { values, cursor }: ResourcePage<Value>,
) {
  // An item whose ID is already present is replaced whole and keeps its position; new ones go to
  // the end. Overlapping pages thus cause no duplicates.
  adapter.setMany(list.values, values);
  list.cursor = cursor;
  list.status = ResultStatus.Success;
}
