import type { useExpertiseSources } from '../../widget/init';
import type { StepProps } from '../stepProps';

export const ExpertPicker = (_props: StepProps & { expertiseSources: ReturnType<typeof useExpertiseSources> }) => null;
