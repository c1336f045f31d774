/*
 * A sample link inside a sentence; the explicit space survives the line break, which JSX would
 * trim.
 */
import { P1 } from '@/common/theme';
import { TextLink } from '@/platform/views/touchable';

export default {
  'within a sentence': (
    <P1>
      By going on you accept the{' '}
      <TextLink style={{ textDecorationLine: 'underline' }} onPress={() => {}}>
        terms of use
      </TextLink>
      .
    </P1>
  ),
};
