export * from './fastingWindow';
export * from './fastingZoneConstants';
export * from './pillarWeek';
export * from './sleepPoints';
