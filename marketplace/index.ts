export * from './applets/WebAppletView';
export * from './routes';
export * from './routesByName';
export { TodayContainer } from './today/TodayContainer';
export { countOpenTasks, isConsentTask, type TodayTask } from './today/todayTasks';
export { useRefetchAppData } from './today/useRefetchAppData';
export { useTodayTasks } from './today/useTodayTasks';
