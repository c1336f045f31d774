import type { GroupSession } from '../../widget/state';
import type { BookingProps, ConsentProps } from '../stepProps';

const SingleGroupCallForm = (_props: BookingProps & ConsentProps & { session: GroupSession }) => null;
export default SingleGroupCallForm;
