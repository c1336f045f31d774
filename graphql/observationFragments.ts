export {
  CodingsFragmentDoc as Codings,
  MultiSelectObservationsFragmentDoc as MultiSelectObservations,
  MultiValueObservationsFragmentDoc as MultiValueObservations,
  ObservationsFragmentDoc as Observations,
  PatientPrivacyPreferencesFragmentDoc as PatientPrivacyPreferences,
  SelectObservationsFragmentDoc as SelectObservations,
} from './healthProfileDocuments.generated';
export { ovraDataCodes } from './ovraDataCodes';
