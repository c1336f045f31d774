import type { FullScreenDialogProps } from './fullScreenDialog';

/** jsdom doesn't implement `showModal`. A hidden dialog keeps its content, as in a browser. Any key is the back button. */
export const FullScreenDialog = ({ isShown, onRequestClose, children }: FullScreenDialogProps) => (
  <div role="dialog" aria-hidden={!isShown} onKeyDown={onRequestClose} style={isShown ? {} : { display: 'none' }}>
    {children}
  </div>
);
