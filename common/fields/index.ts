export { FieldBase } from './FieldBase';
export { FieldNavigationOptions } from './FieldNavigationOptions';
export { convertValueToArrayValue, FieldSelectList } from './FieldSelectList';
export * from './fieldTypes';
export { InputModal } from './InputModal';
export { FieldSelectRouteMap } from './routeMaps';
export { type FieldSelectParams, fieldSelectRoute, fieldSelectRouteName } from './routes';
