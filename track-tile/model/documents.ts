/*
 * Picks the generated GraphQL document for each operation on tracker values, so that callers
 * choose by kind of change and resource type.
 */
import {
  CreateObservationDocument,
  CreateProcedureDocument,
  DeleteObservationDocument,
  DeleteProcedureDocument,
  FetchOntologyDocument,
  GetObservationsDocument,
  UpdateObservationDocument,
  UpdateProcedureDocument,
} from './valueDocuments.generated';

export const FETCH_TRACKER_VALUES_BY_DATES_QUERY = GetObservationsDocument;
export const QUERY_ONTOLOGY = FetchOntologyDocument;

export const MUTATE_OBSERVATION_RESOURCE = (kind: 'Create' | 'Update') =>
  kind === 'Create' ? CreateObservationDocument : UpdateObservationDocument;

export const MUTATE_PROCEDURE_RESOURCE = (kind: 'Create' | 'Update') =>
  kind === 'Create' ? CreateProcedureDocument : UpdateProcedureDocument;

/**
 * The two types are the resourceType values of a tracker, so a tracker's own field can select the
 * mutation.
 */
export const DELETE_RESOURCE = (type: 'Observation' | 'Procedure') =>
  type === 'Observation' ? DeleteObservationDocument : DeleteProcedureDocument;
