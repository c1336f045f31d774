import type { StatusProps } from '../stepProps';

export const ScheduleVideoStatus = (_props: StatusProps) => null;
