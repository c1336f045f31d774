export { GroupSessionGradient, groupSessionColors } from './GroupSessionGradient';
