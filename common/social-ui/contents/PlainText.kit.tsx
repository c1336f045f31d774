/*
 * One sample of a post that consists of a single sentence.
 */
import { PlainText } from './PlainText';

export default { text: <PlainText text="The circle has a new picture." /> };
