import { APIConfig } from '@/core/config';
import {
  CODE_SYSTEMS,
  type Coding,
  LOINC_ACTIVITY_SYSTEM,
  MEASUREMENT_UNITS,
  MindfulType,
  type ObservationType,
  PROCEDURES,
  ProcedureType,
} from './codings';

type Choice = { code: string; display: string };

/** The dataset that tags every record written for the consumer apps. */
export const ovraDataset = APIConfig.zrt.ovraDatasetIdentifier;

export const codingForObservationType = (kind: ObservationType): Coding => CODE_SYSTEMS[kind];
export const systemForObservationType = (kind: ObservationType) => CODE_SYSTEMS[kind].system;
export const codeForObservationType = (kind: ObservationType) => CODE_SYSTEMS[kind].code;
export const displayForObservationType = (kind: ObservationType) => CODE_SYSTEMS[kind].display;

/** The filter argument of observation lists, and therefore part of their cache key. */
export const codeWithSystemForObservationType = (kind: ObservationType) =>
  `${CODE_SYSTEMS[kind].system}|${CODE_SYSTEMS[kind].code}`;

/** The observation type of a measurement's code. Null for any other code, including answers to profile questions. */
export const observationTypeForCode = (code: string): ObservationType | null =>
  [...MEASUREMENT_UNITS.keys()].find((kind) => CODE_SYSTEMS[kind].code === code) ?? null;

export function valueForObservationType(kind: ObservationType, value: number) {
  const unit = MEASUREMENT_UNITS.get(kind);
  return unit && { valueQuantity: { value, ...unit } };
}

export const trackingPropertiesForObservationType = (kind: ObservationType) => ({
  'Pillar Name': CODE_SYSTEMS[kind].display,
});

export const idForProcedureType = (kind: ProcedureType) => PROCEDURES[kind].id;
export const codeForProcedureType = (kind: ProcedureType) => PROCEDURES[kind].code;
export const displayForProcedureType = (kind: ProcedureType) => PROCEDURES[kind].display;
export const systemForProcedureType = (kind: ProcedureType) => PROCEDURES[kind].system;

export function codingForProcedureType(kind: ProcedureType): Coding {
  const { system, code, display } = PROCEDURES[kind];
  return { system, code, display };
}

export const codingForActivityType = ({ code, display }: Choice): Coding => ({
  system: LOINC_ACTIVITY_SYSTEM,
  code,
  display,
});
/** Mindfulness items use the activity code system too. */
export const codingForMindfulType = codingForActivityType;

/** The coding for the optimistic response. */
export const optimisticCodingForProcedureType = (kind: ProcedureType, choice?: Choice) => ({
  ...(choice && kind !== ProcedureType.Sleep ? codingForActivityType(choice) : codingForProcedureType(kind)),
  educationContent: null,
});

export const trackingPropertiesForProcedureType = (kind: ProcedureType) => ({
  'Pillar Name': PROCEDURES[kind].display,
});

export const codingInputFromLeaf = <Leaf extends { [Field in keyof Coding]: string | null }>({
  code,
  display,
  system,
}: Leaf) => ({ code, display, system });

const mindfulTypes = new Map([
  ['011', MindfulType.Mindfulness],
  ['003', MindfulType.Meditating],
  ['006', MindfulType.Yoga],
  ['007', MindfulType.Breathing],
]);
export const mindfulTypeForCode = (code: string): MindfulType | null => mindfulTypes.get(code) ?? null;
