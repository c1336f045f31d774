import type { SelectField } from './fieldTypes';

export const fieldSelectRouteName = 'FieldSelect';

export type FieldSelectParams = {
  field: SelectField;
  /** The title of the header's delete button. */
  headerRightTitle?: string;
  deleteButtonDisabled?: boolean;
  /** Replaces closing the screen. */
  onCancelPressed?: () => void;
  // Set by the screen itself, for its header.
  onDeletePressed?: () => void;
  isSaving?: boolean;
};

export const fieldSelectRoute = (params: FieldSelectParams) => [fieldSelectRouteName, params] as const;

type FieldRoutes = { [fieldSelectRouteName]: FieldSelectParams };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends FieldRoutes {}
  }
}
