import type { StatusProps } from '../stepProps';

export const VideoStatus = (_props: StatusProps) => null;
