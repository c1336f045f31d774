export * from './codings';
export * from './healthCodingCatalogue';
export { getInternationalizedTitleByType } from './itemTitles';
export { getObservationType, isPillarType, PillarTypes } from './pillarTypeHelpers';
