export { AddButton, FieldBase } from './FieldBase';
export { FieldNavigationOptions } from './FieldNavigationOptions';
export { convertValueToArrayValue, FieldSelectList } from './FieldSelectList';
export * from './fieldTypes';
export { InputModal } from './InputModal';
export { FieldSelectRouteMap } from './routeMaps';
export { FieldModalRoute, type FieldSelectParams, fieldModalRoute, routeForFieldType } from './routes';
