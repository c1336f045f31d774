export * from './applets/WebAppletView';
export { default as WebAppletView } from './applets/WebAppletView';
export * from './routes';
export * from './routesByName';
