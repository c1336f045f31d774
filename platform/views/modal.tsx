/*
 * Passes its props unchanged to React Native's own `Modal`.
 */
import { type ModalProps, Modal as NativeModal } from 'react-native';

export const Modal = (props: ModalProps) => <NativeModal {...props} />;
