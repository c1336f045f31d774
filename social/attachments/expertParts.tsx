import { View } from 'react-native';
import { lazyPart } from '@/common/navigation';

/** As high as the card, so that the posts below don't move. */
const CardSpace = () => <View style={{ height: 170 }} />;

/** A group session's card. It needs the expert widget, which loads with the first card. */
export const SessionPostCard = lazyPart(() => import('./SessionPostCard'), CardSpace);

/** Lets an expert attach one of their group sessions. */
export const ExpertSessionButton = lazyPart(
  () => import('./ExpertSessionButton'),
  () => null,
);
