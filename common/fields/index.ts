export { AddButton, FieldBase } from './FieldBase';
export { convertValueToArrayValue } from './FieldSelectList';
export * from './fieldTypes';
export { FieldSelectRouteMap } from './routeMaps';
export { fieldModalRoute } from './routes';
