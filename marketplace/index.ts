export * from './applets/WebAppletView';
export { default as WebAppletView } from './applets/WebAppletView';
export * from './routes';
export * from './routesByName';
export { TodayContainer } from './today/TodayContainer';
export { isConsentTask, type TodayTask } from './today/todayTasks';
export { useRefetchAppData } from './today/useRefetchAppData';
export { default as useTodayTasks } from './today/useTodayTasks';
