/*
 * Sample elements of the link button, ready and disabled.
 */
import { LinkButton } from './LinkButton';

export default {
  ready: <LinkButton title="Forgot password?" />,
  disabled: <LinkButton title="Forgot password?" disabled />,
};
