import { film, scene } from '../kitSamples';
import { LoadingAttachment } from './LoadingAttachment';

const style = { width: '100%', aspectRatio: 2 } as const;

export default {
  picture: <LoadingAttachment attachmentType="IMAGE" source={{ uri: scene }} style={style} />,
  'picture, loading': <LoadingAttachment attachmentType="IMAGE" loading style={style} />,
  video: <LoadingAttachment attachmentType="VIDEO" source={film.source} thumbnailSource={film.still} style={style} />,
  'video, loading': <LoadingAttachment attachmentType="VIDEO" loading style={style} />,
  document: <LoadingAttachment attachmentType="PDF" fileName="Training plan.pdf" />,
};
