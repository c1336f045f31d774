export { SelectorRow, SelectorRowDefaultStyles } from './SelectorRow';
export { SelectorView, SelectorViewDefaultStyles } from './SelectorView';
export { SwitchRow, SwitchRowDefaultStyles } from './SwitchRow';
export { sanitizeWearables } from './sanitizeWearables';
export { WearableRow } from './WearableRow';
export { WearableRowDetailSection, WearableRowDetailSectionDefaultStyles } from './WearableRowDetailSection';
export { WearableRowHeader, WearableRowHeaderDefaultStyles } from './WearableRowHeader';
export { WearablesView, WearablesViewDefaultStyles } from './WearablesView';
export { WearableRowDefaultStyles } from './wearableRowStyles';
