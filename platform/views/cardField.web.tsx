/** Any card provider but the local server's would need its own SDK in the page. */
export { LocalCardField as CardField } from './localCardField';
