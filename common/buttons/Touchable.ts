export { TextLink, Touchable, type TouchableProps } from '@/platform/touchable';
