/*
 * Samples of the skeleton, of plain text, and of a post that mixes Markdown with a bare domain, an
 * anchor and a full URL.
 */
import { LoadingText } from './LoadingText';

export default {
  loading: <LoadingText loading loadingStyle={{ width: 180 }} />,
  text: <LoadingText>Three glasses of water</LoadingText>,
  'a post': (
    <LoadingText isPostMessage>
      {
        '# No heading\n\n**Bold** and *slanted*, see example.org, [up](#top) or [this one](https://example.org/a)\n\n- one\n- two'
      }
    </LoadingText>
  ),
};
