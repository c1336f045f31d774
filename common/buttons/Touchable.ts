export { TextLink, Touchable, type TouchableProps } from '@/platform/views/touchable';
