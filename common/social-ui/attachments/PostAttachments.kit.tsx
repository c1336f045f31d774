import FileText from 'lucide-react-native/icons/file-text';
import { useState } from 'react';
import { attachment, authSource, film, nothing, scene } from '../kitSamples';
import { PostAttachments } from './PostAttachments';

const actions = { authSource, openAttachment: nothing };
const document = { ...attachment, type: 'PDF', fileName: 'Training plan.pdf' } as const;
const icon = <FileText size={20} color="#333333" />;

function Video() {
  const [showThumbnail, setShowThumbnail] = useState(true);
  const video = { ...attachment, type: 'VIDEO', url: film.source.uri, thumbnails: [film.still.uri] } as const;
  return (
    <PostAttachments
      {...actions}
      attachments={[video]}
      videoThumbnail={{ showThumbnail, onThumbnailPressed: setShowThumbnail }}
    />
  );
}

export default {
  'a URL': <PostAttachments {...actions} attachments={[scene]} />,
  'with a button to open it': <PostAttachments {...actions} attachments={[attachment]} showIcon />,
  uploading: <PostAttachments {...actions} attachments={[{ ...attachment, status: 'UPLOADING' }]} />,
  video: <Video />,
  document: <PostAttachments {...actions} attachments={[document]} DocumentIcon={icon} />,
  'document that failed': (
    <PostAttachments {...actions} attachments={[{ ...document, status: 'ERROR' }]} DocumentIcon={icon} />
  ),
};
