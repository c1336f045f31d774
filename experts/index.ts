export { ConfirmationSheet } from './host/ConfirmationSheet';
export { ConnectWrapper } from './host/ConnectWrapper';
export { EventButton } from './host/EventButton';
export { GroupSessionCost } from './host/GroupSessionCost';
export { useCurrentUser } from './host/useCurrentUser';
export { useTovrikCoupons } from './host/useTovrikCoupons';
export { ZrtMeWebView } from './host/ZrtMeWebView';
export * from './widget';
