/*
 * Shows one user as a row that leads to their profile. A press goes through a debounced handler
 * that first closes the surrounding modal and then navigates.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useSocialRouter } from '@/circles';
import { leadingDebounce, useStableCallback } from '@/common/helpers';
import { Avatar, colors, fontWeight, spacing } from '@/common/social-ui';
import { fontSize } from '@/common/theme/socialTokens';
import { Touchable } from '@/platform/views/touchable';
import { profileLinkLabel, withCountryFlag } from '../post/author/userTexts';
import type { ListItem_ReactionFragment } from '../queries/reactions.generated';

type Props = {
  author: NonNullable<ListItem_ReactionFragment['author']>;
  onCloseModal: () => void;
};

/**
 * Must stay the true height of a row, because the list modal multiplies it by the number of items
 * to tell how far the list can scroll.
 */
export const reactionRowHeight = 56;

export function ReactionListItem({ author, onCloseModal }: Props) {
  const { routeToUser } = useSocialRouter();
  const showProfile = useStableCallback(() => {
    onCloseModal();
    routeToUser?.({ user: author });
  });
  // The state initializer creates the debounced function once, so its 300 ms window survives
  // re-renders. A new one per render would forget the previous press. `showProfile` is a stable
  // callback for the same reason.
  const [onPress] = useState(() => leadingDebounce(showProfile, 300));
  // Without `routeToUser` the row gets no press handler, so it doesn't close the modal either.
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={profileLinkLabel(author)}
      onPress={routeToUser && onPress}
      style={styles.row}
    >
      <Avatar user={author} size={40} />
      <Text numberOfLines={1} style={styles.name}>
        {withCountryFlag(author, author.profile?.displayName ?? '')}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { height: reactionRowHeight, flexDirection: 'row', alignItems: 'center', paddingEnd: spacing._3 },
  name: { flex: 1, fontSize: fontSize.lg, fontWeight: fontWeight.bold, color: colors.text1 },
});
