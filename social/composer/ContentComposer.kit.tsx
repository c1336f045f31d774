/*
 * Samples of the composer in its main states, built on shared props. `common` comes first in each,
 * so that a sample can override it.
 */
import { nothing, scene } from '@/common/social-ui/kitSamples';
import { postImageDimensions } from '../attachments/postImageSize';
import { ContentComposer } from './ContentComposer';

const common = { onSubmit: nothing, imageDimensions: postImageDimensions, showMaxCharacters: true };

export default {
  empty: <ContentComposer {...common} />,
  disabled: <ContentComposer {...common} disabled />,
  'with an image': <ContentComposer {...common} defaultImage={scene} />,
  editing: <ContentComposer {...common} messageToEdit="See you at the boathouse" submitButtonTitle="Send" />,
};
