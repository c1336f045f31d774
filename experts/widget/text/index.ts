export { displayMinutes } from './displayMinutes';
export { getBlockSizeCostString, metadataToCostString } from './priceTexts';
export { stepsLabel } from './stepsLabel';
export {
  supportedLanguages,
  TK_COMMON_UI_NAMESPACE,
  TK_WIDGET_NAMESPACE,
  useTranslation,
  type WidgetT,
} from './useTranslation';
