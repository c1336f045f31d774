import type { ConsentProps, ExpertStepProps } from '../stepProps';

export const ContactInformation = (_props: ExpertStepProps & ConsentProps) => null;
