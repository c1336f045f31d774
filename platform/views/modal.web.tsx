import { type ModalProps, Modal as WebModal } from 'react-native';
import { VirtualizedListContextResetter } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';

/**
 * Resets the list context, as on native. Otherwise a list in a modal that a list row renders would count as nested, and
 * wouldn't scroll.
 */
export const Modal = (props: ModalProps) => (
  <VirtualizedListContextResetter>
    <WebModal {...props} />
  </VirtualizedListContextResetter>
);
