import { LoadingVideo, type LoadingVideoProps } from '../video/LoadingVideo';
import type { AttachmentType } from './attachmentTypes';
import { LoadingDocument, type LoadingDocumentProps } from './LoadingDocument';
import { LoadingImage } from './LoadingImage';

export interface LoadingAttachmentProps extends LoadingDocumentProps, LoadingVideoProps {
  attachmentType?: AttachmentType | null;
  showHiddenImg?: boolean;
}

/** Picks the component for the attachment's type. Events have none, because the host renders them. */
export function LoadingAttachment({ attachmentType, ...props }: LoadingAttachmentProps) {
  if (attachmentType === 'VIDEO') return <LoadingVideo {...props} />;
  if (attachmentType === 'PDF') return <LoadingDocument {...props} />;
  if (attachmentType !== 'IMAGE') return null;
  const { source, loading, showHiddenImg, resizeMode, style, containerStyle } = props;
  return <LoadingImage {...{ source, loading, showHiddenImg, resizeMode, style, containerStyle }} />;
}
