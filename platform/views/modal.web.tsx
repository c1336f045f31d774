import { type ModalProps, Modal as WebModal } from 'react-native';
import { VirtualizedListContextResetter } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';

/** As on native, a list in a modal that a list row renders must not count as nested: it would not scroll. */
export const Modal = (props: ModalProps) => (
  <VirtualizedListContextResetter>
    <WebModal {...props} />
  </VirtualizedListContextResetter>
);
