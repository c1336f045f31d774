export * from './codings';
export * from './healthCodingCatalogue';
export { englishTitleOf, getInternationalizedTitleByType } from './itemTitles';
export { getObservationType, isPillarType, PillarTypes } from './pillarTypeHelpers';
