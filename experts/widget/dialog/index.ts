export { ActivityIndicator } from './ActivityIndicator';
export { ConnectFormDialog } from './Dialog';
export { DialogFooter } from './DialogFooter';
export { useDialogControls } from './dialogControls';
export { ErrorStep } from './ErrorStep';
export { DialogContent, FormStep, FormStepHero, FormStepTitle } from './FormStep';
export { ConnectFormSteps, nameOfStep } from './steps';
export { DialogState, useOpenCloseDialog } from './useOpenCloseDialog';
export { useConnectForm, type WizardState } from './useWizard';
