import type { ApolloClient } from '@apollo/client';
import { CODE_SYSTEMS, codeForProcedureType, ovraDataset, ProcedureType } from '@/graphql/coding';
import { RelationshipType } from '@/graphql/schemaTypes.generated';
import { initializeCachedQuery } from '@/health/local-cache/initializeCachedQuery';
import { SearchCodingsQueryDocument, type SearchCodingsQueryQueryVariables } from './codingSearch.generated';

// These queries load what each pillar's screen offers. Their last result is stored on the device, so the screens must
// use the same variables to find it.

const below = (code: string): SearchCodingsQueryQueryVariables => ({
  project: ovraDataset,
  code,
  relationship: RelationshipType.SPECIALIZES,
  sort: 'display',
});

export const SEARCH_ACTIVITY_VARS = below(codeForProcedureType(ProcedureType.Activity));
export const SEARCH_NUTRITION_VARS = below(CODE_SYSTEMS.food.code);
export const SEARCH_MINDFUL_VARS = below(codeForProcedureType(ProcedureType.Mindful));

const initializeCatalogue = (variables: SearchCodingsQueryQueryVariables) => (client: ApolloClient) =>
  initializeCachedQuery(SearchCodingsQueryDocument, variables, client);

export const initializeActivityScreenCache = initializeCatalogue(SEARCH_ACTIVITY_VARS);
export const initializeNutritionScreenCache = initializeCatalogue(SEARCH_NUTRITION_VARS);
export const initializeMindfulScreenCache = initializeCatalogue(SEARCH_MINDFUL_VARS);
