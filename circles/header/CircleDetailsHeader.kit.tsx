/*
 * Shows the circle header in the states that change what it draws: a member's view, a non-member's
 * view with a long name, a partly cached circle, and no circle at all.
 */
import type { ComponentProps } from 'react';
import { CircleDetailsHeader } from './CircleDetailsHeader';
import { sampleCircle } from './sampleCircle';

const header = (circle?: ComponentProps<typeof CircleDetailsHeader>['circle']) => (
  <CircleDetailsHeader circle={circle} headerHeight={240} />
);

export default {
  member: header(sampleCircle),
  'non-member, with a long name': header({
    ...sampleCircle,
    isMember: false,
    owner: null,
    name: 'Early Morning Swimmers of the Northern Shore and Their Dogs',
  }),
  'as a list has cached it': header({ id: 'circle-sauna', name: 'Sauna and Snow', image: null }),
  loading: header(),
};
