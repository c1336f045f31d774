import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { errors, presentKWError } from '@/core/errors';
import { uploadLocalFile } from '@/core/rest';
import { ImageType } from '@/graphql/schemaTypes.generated';
import {
  CircleImageUploadUrlMutationDocument,
  CircleOptamisticImage_CircleFragmentDoc,
} from './circleImageUploadOperations.generated';

/** `upload` never rejects: it alerts the user to a failure. It continues after the screen has closed. */
export function useCircleImageUpload() {
  const client = useApolloClient();
  const [isUploading, setIsUploading] = useState(false);

  async function upload(circleId: string, photo: string) {
    setIsUploading(true);
    try {
      const { data } = await client.mutate({
        mutation: CircleImageUploadUrlMutationDocument,
        variables: { circleId, imageType: ImageType.JPEG },
      });
      const url = data?.circle?.circleImageUploadUrl;
      if (!url) throw new Error('The server returned no upload URL');
      await uploadLocalFile({ url, method: 'PUT', source: photo, body: { contentType: 'image/jpeg' } });
      // Shows the photo from the device until the server returns its own URL.
      client.cache.updateFragment(
        {
          id: client.cache.identify({ __typename: 'Circle', id: circleId }),
          fragment: CircleOptamisticImage_CircleFragmentDoc,
        },
        (circle) => circle && { ...circle, image: photo },
      );
    } catch (failure) {
      void presentKWError(errors.ERROR_UPLOADING_CIRCLE_IMAGE(failure));
    } finally {
      setIsUploading(false);
    }
  }

  return { upload, isUploading };
}
