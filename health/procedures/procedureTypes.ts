import { getDateFilter } from '@/core/fasting';
import { codeForProcedureType, PillarTypes, ProcedureType } from '@/graphql/coding';

/** The pillars whose entries are procedures. */
export const procedureTypes = {
  [PillarTypes.Activity]: ProcedureType.Activity,
  [PillarTypes.Mindful]: ProcedureType.Mindful,
  [PillarTypes.Sleep]: ProcedureType.Sleep,
} as const;
export type ProcedurePillar = keyof typeof procedureTypes;

const typeByPillar: Partial<Record<PillarTypes, ProcedureType>> = procedureTypes;
export const getProcedureType = (pillar: PillarTypes) => typeByPillar[pillar];

/**
 * The variables of a week's list of procedures, and therefore its key in the cache: screens and cache updates must both
 * get them from here.
 */
export const getProcedureHistoryVariables = (type: ProcedureType, startDate: Date, endDate: Date) => ({
  dates: getDateFilter(startDate, endDate),
  codeBelow: codeForProcedureType(type),
  sort: '-date',
});
