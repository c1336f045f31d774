import type { ExpertStepProps } from '../stepProps';

export const PreCallSteps = (_props: ExpertStepProps) => null;
