/*
 * Samples of a repeated sentence under a three-line limit, a single sentence under the same limit,
 * and no limit.
 */
import { ReadMoreText } from './ReadMoreText';

const sentence = 'A fast is easier when you drink enough, sleep well and tell a friend about it. ';

export default {
  'a long text': <ReadMoreText text={sentence.repeat(6)} numberOfLines={3} />,
  'a text that fits': <ReadMoreText text={sentence} numberOfLines={3} />,
  'without a limit': <ReadMoreText text={sentence.repeat(2)} />,
};
