export { keepAlive } from './keepAlive.web';
