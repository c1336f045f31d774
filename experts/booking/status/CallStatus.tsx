import type { StatusProps } from '../stepProps';

export const CallStatus = (_props: StatusProps) => null;
