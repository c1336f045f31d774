// No screen of this build leads to the pillars. They are here for the other apps of the family, and for `/screens`.

export { getProcedureType, procedureMutationCacheUpdater } from '@/health';

// A message that a user sees once a day, such as that the daily target is reached.
export { DailyTargetToast } from './daily-target/DailyTargetToast';
export { toastContainer } from './daily-target/toastContainer';
export { formatKey, useLastShownDate } from './daily-target/useLastShownDate';

// The rules and rows of a day's entries.
export { PillarItemImage } from './entries/PillarItemImage';
export { PillarItemList } from './entries/PillarItemList';
export {
  convertFastHistoryToItems,
  convertFastToItem,
  convertObservationToItem,
  convertProcedureToDisplayItem,
  type PillarListItem,
} from './entries/pillarListItems';
export {
  addToNearestInterval,
  allowedToEditDataEntry,
  calculateTodayMinutes,
  calculateTodayServings,
  passTimeToEditEntryMessage,
  StartOrEnd,
} from './entries/pillarRules';

// The weekly history: bars of each day's total, and the ranges of sleeps and fasts.
export { EmptyGraphContainer, EmptyHistoryGraph, titleForPillarType } from './history/EmptyHistoryGraph';
export { type FastGraphSegments, formatFastGraphData } from './history/fastSegments';
export { axisDaysOfWeekNarrow, axisDaysOfWeekShort, PillarHistoryAxis } from './history/PillarHistoryAxis';
export { LoadingHistoryGraph, PillarHistoryBarGraph } from './history/PillarHistoryBarGraph';
export { PillarWeeklyHistory } from './history/PillarWeeklyHistory';
export {
  convertWeeklyData,
  convertWeeklyObservations,
  convertWeeklyProcedures,
  type HistoryPoint,
} from './history/pillarHistoryGraphData';
export { colorsForPillarType, fillForDataPoint, getFormatFunction } from './history/pillarHistoryLook';
export {
  daysBetween,
  formatStartEndData,
  formatStartEndDataPoint,
  getYDomain,
  maxValue,
  minValue,
  type Period,
  type SleepRangePoint,
  scatterPointFromDate,
  sleepYDomain,
} from './history/sleepRanges';

// What a day can hold.
export { activityMaxSeconds, mindfulMaxSeconds, nutritionMaxServings, sleepMaxHours } from './limits/pillarLimits';
export {
  validationInputFunctionalContainer,
  validationMethodsContainer,
} from './limits/validation';

// Guided meditations. The screens that play them need the provider above them.
export {
  GuidedMeditationProvider,
  useGuidedMeditationContext,
  withGuidedMeditation,
} from './meditations/GuidedMeditationProvider';

export { TimeSelection } from './minutes/TimeSelection';

// Servings of healthy plants.
export {
  useCreateNutritionObservation,
  useCreateTodayNutritionObservation,
  withCreateNutritionObservation,
} from './nutrition/createNutritionObservation';
export { deleteNutritionEntry } from './nutrition/deleteNutritionEntry';
export { getHelpText } from './nutrition/nutritionPillar';
export { addToNutritionRecents, getNutritionRecents } from './nutrition/nutritionRecents';
export { getObservationHistoryVariables, readObservationsRange } from './nutrition/nutritionWeek';
export { useObservationHistory } from './nutrition/observationHistory';
export { mutationUpdateObservation } from './nutrition/updateNutritionObservation';

// Entries of activity, mindfulness and sleep.
export { deleteProcedureEntry, mutationDeleteProcedure } from './procedures/deleteProcedure';
export { mutationUpdateProcedure } from './procedures/updateProcedure';
export {
  addToRecentProcedures,
  getRecentProcedures,
  type RecentProcedure,
  RecentProcedureKeys,
} from './recents/recentProcedures';

// What the pillar screens are built from.
export { ConnectSection } from './sections/ConnectSection';
export { HorizontalTileList } from './sections/HorizontalTileList';
export { LearnMoreSection } from './sections/LearnMoreSection';
export { ListItemInfo } from './sections/ListItemInfo';
export { PillarSection } from './sections/PillarSection';
export { SelectablePill } from './sections/SelectablePill';
export { SelectedOntologyHeader } from './sections/SelectedOntologyHeader';
export { SyncSection } from './sections/SyncSection';
export { TileGraphic } from './sections/TileGraphic';

// The stages of a fast, and the rings that show its progress.
export { BackgroundFastArc, FastArc } from './zones/FastArc';
export {
  currentDisplayedFastingZones,
  currentFastingZone,
  FastingZone,
  fastArcCompleteAngle,
  fastTypeLabel,
  formatFastDate,
  formatFastTime,
  isActivelyFasting,
  targetFastingUser,
  targetTime,
  wholeNumberHourIncrement,
  zoneAlertContent,
  zoneImage,
  zoneStartSeconds,
} from './zones/fastingZones';
