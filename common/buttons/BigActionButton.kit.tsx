/*
 * Sample elements of the big button: ready, disabled and loading.
 */
import { BigActionButton } from './BigActionButton';

export default {
  ready: <BigActionButton title="Save" />,
  disabled: <BigActionButton title="Save" disabled />,
  loading: <BigActionButton title="Save" loading />,
};
