import type { SelectType } from '@/common/lists';
import type { CodingsFragment, OvraDataQuery } from '@/graphql/healthProfileDocuments.generated';
import type { PatientGender } from '@/graphql/schemaTypes.generated';

export enum FieldType {
  date,
  select,
  measurement,
  address,
  BPMeasurement,
  BloodGlucose,
  Ketones,
  BreathKetones,
  pef,
  BodyFatPercent,
}

/** The ids of the health profile's fields. */
export const OvraDataFields = {
  birthDate: 'birthdate',
  gender: 'biological sex',
  height: 'height',
  waistCircumference: 'waist circumference',
  ketones: 'ketones',
  breathKetones: 'breath ketones',
  bodyFatPercent: 'body fat percent',
  weight: 'weight',
  heartRate: 'heart rate',
  tobacco: 'tobacco use',
  pef: 'peak expiratory flow',
  fev: 'forced expiratory volume',
  race: 'race',
  education: 'education',
  primaryHealthConcern: 'primary health concern',
  occupation: 'occupation',
  diagnosedConditions: 'diagnosed conditions',
  familyConditions: 'family conditions',
  stress: 'stress',
  bloodGlucose: 'blood glucose',
  residentialAddress: 'residence',
  bloodPressure: 'blood pressure',
  exercisePattern: 'exercise pattern',
  dietaryPattern: 'dietary pattern',
  wellnessProfessional: 'wellness professional',
} as const;
export type OvraDataFields = (typeof OvraDataFields)[keyof typeof OvraDataFields];

/** What `FieldBase` needs to render a row. A field that can't be edited has only these. */
export type FieldSummary = {
  title: string;
  value?: unknown;
  /** Replaces the value in the row. */
  displayValue?: string | null;
  /** For a numeric value. */
  decimalPlaces?: number;
};

type FieldDetails = FieldSummary & {
  /** One of `OvraDataFields`, or a circle's own id. */
  id: string;
  /** Shown above the choices. */
  question?: string;
  helpTip?: string;
  /** A video, offered in the help tip. */
  learnMoreUrl?: string;
  lastUpdatedTime?: Date | null;
  /** A goal can be changed but not deleted. */
  isGoal?: boolean;
  /** Deletes the stored value. The editor waits for a returned promise. */
  onClear?(field: FieldData): unknown;
};

export type FieldOption<Value extends string = string> = {
  value: Value;
  label: string;
  /** The option "None": selecting it clears the others. */
  isNA?: boolean;
};

// `onSave` is declared as a method, because TypeScript would reject a function property: a field with a narrower
// `Value` must be usable as a plain `SelectField`. That is safe, since the editor passes only values of the field's own
// options.

type SingleChoice<Value extends string> = {
  selectType: typeof SelectType.Single;
  value?: Value | null;
  /** Stores the choice. The editor waits for a returned promise. */
  onSave(value: Value): unknown;
};

type MultipleChoice<Value extends string> = {
  selectType: typeof SelectType.Multiple;
  value?: readonly Value[] | null;
  /** The most options that can be chosen. */
  limit?: number;
  limitAlertMessage?: string;
  /** Stores the choices. The editor waits for a returned promise. */
  onSave(values: Value[]): unknown;
};

type SelectDetails<Value extends string> = FieldDetails & {
  type: FieldType.select;
  options: readonly FieldOption<Value>[];
};
export type SingleSelectField<Value extends string = string> = SelectDetails<Value> & SingleChoice<Value>;
export type MultipleSelectField<Value extends string = string> = SelectDetails<Value> & MultipleChoice<Value>;
export type SelectField<Value extends string = string> = SingleSelectField<Value> | MultipleSelectField<Value>;

export type MeasurementSystem = 'imperial' | 'metric';

type Limits = { lower: number; upper: number };

/** Beyond the soft limits a value is unlikely, and beyond the hard ones it is impossible. */
type SoftHardBounds = { unit: string; hard: Limits; soft: Limits };

/** A measured value. All limits are in the unit in which the value is stored. */
export type MeasurementField = FieldDetails & {
  type: FieldType.measurement;
  units: Record<MeasurementSystem, string>;
  bounds: Limits & { unit: string };
  /** The question that confirms a value beyond the soft limits. */
  alertMessage: string;
  softHardBounds: { default: SoftHardBounds; gender?: { [gender in PatientGender]?: SoftHardBounds } };
  /** Stores the value, as of now unless there is a date. */
  onSave(value: number, unit: string, effectiveDate?: Date): unknown;
};

export type FieldData = SelectField | MeasurementField;

type Question =
  | 'tobacco'
  | 'race'
  | 'education'
  | 'exercisePattern'
  | 'occupation'
  | 'stress'
  | 'familyConditions'
  | 'diagnosedConditions'
  | 'dietaryPattern'
  | 'primaryHealthConcern'
  | 'wellnessProfessional';

type Patient = NonNullable<NonNullable<OvraDataQuery['user']>['patient']>;

/** What the functions that build the health profile's fields need besides the stored value. */
export type FieldContext = {
  patientId: string;
  measurementSystem?: MeasurementSystem;
  glucoseMeasurementSystem?: string;
  ketonesMeasurementSystem?: string;
  pefMeasurementSystem?: string;
  /** The possible answers to each profile question, from the health profile's query. */
  fieldOptions: Record<Question | 'countries', CodingsFragment | null>;
  extension: Patient['extension'];
  address: Patient['address'];
};
