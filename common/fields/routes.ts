/*
 * Finds the route that edits a field. The field's type picks the route's name, and fieldModalRoute
 * returns it in a pair with the params, ready to be spread into a navigation action.
 */
import { FieldType, type SelectField } from './fieldTypes';

/** The editors of the health profile's fields. Only "FieldSelect" has a screen so far. */
export const FieldModalRoute = {
  Date: 'FieldDate',
  Select: 'FieldSelect',
  Measurement: 'FieldMeasurement',
  Address: 'FieldAddress',
  BPMeasurement: 'FieldBPMeasurement',
  BloodGlucose: 'FieldBloodGlucose',
  Ketones: 'FieldKetones',
  BreathKetones: 'FieldBreathKetones',
  BodyFatPercent: 'FieldBodyFatPercent',
  pef: 'FieldPeakExpiratoryFlow',
} as const;

/**
 * The satisfies clause makes a FieldType without a route a compile error, while the const
 * assertion keeps the names as literal types.
 */
const routeForFieldType = {
  [FieldType.date]: FieldModalRoute.Date,
  [FieldType.select]: FieldModalRoute.Select,
  [FieldType.measurement]: FieldModalRoute.Measurement,
  [FieldType.address]: FieldModalRoute.Address,
  [FieldType.BPMeasurement]: FieldModalRoute.BPMeasurement,
  [FieldType.BloodGlucose]: FieldModalRoute.BloodGlucose,
  [FieldType.Ketones]: FieldModalRoute.Ketones,
  [FieldType.BreathKetones]: FieldModalRoute.BreathKetones,
  [FieldType.pef]: FieldModalRoute.pef,
  [FieldType.BodyFatPercent]: FieldModalRoute.BodyFatPercent,
} as const satisfies Record<FieldType, string>;

export type FieldSelectParams = {
  field: SelectField;
  /** The title of the header's delete button. */
  headerRightTitle?: string;
  // Set by the screen itself, for its header.
  onDeletePressed?: () => void;
  /**
   * Set when a save or a deletion starts. It isn't reset, since the editor closes afterwards.
   */
  isSaving?: boolean;
};

export const fieldModalRoute = (params: FieldSelectParams) => [routeForFieldType[params.field.type], params] as const;

type FieldRoutes = { [FieldModalRoute.Select]: FieldSelectParams };

/**
 * Merges the route into React Navigation's global list, so that its name and params are
 * type-checked wherever the default navigation types are used.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends FieldRoutes {}
  }
}
