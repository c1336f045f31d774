import type { StatusProps } from '../stepProps';

export const ScheduleStatus = (_props: StatusProps) => null;
