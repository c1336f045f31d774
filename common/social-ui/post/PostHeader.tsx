/*
 * Renders the top of a post as a column: an optional label, the author's name with an optional
 * flag, and the relative creation time. Deletion outranks the author's data, so the name is
 * replaced and greyed, while a blocked author keeps the name and is only greyed. The loading
 * variant hangs on the same component and passes transparent sample text in the same text styles
 * to the host's skeleton.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { colors, fontSize, fontWeight, spacing } from '@/common/theme/socialTokens';
import { RelativeTime } from '../intl';
import { t } from '../texts';
import type { ContainerProps, KitPost, LoadingComponent, LoadingSkeleton } from './postTypes';

interface Props extends ContainerProps {
  post: KitPost;
  /** Shown before the name. */
  userFlag?: string | null;
  /** Shown above the name. */
  userLabel?: string | null;
  userLabelStyle?: StyleProp<TextStyle>;
}

interface LoadingProps extends ContainerProps {
  LoadingSkeleton: LoadingSkeleton;
}

/**
 * The other view props are spread after `role` but before `testID`, so a caller can replace the
 * role but not the test ID.
 */
function Header({ post, userFlag, userLabel, userLabelStyle, style, ...props }: Props) {
  const { id, createdAt, deletedAt, author } = post;
  // A missing author, profile or name leaves this empty, and the name line then shows nothing at
  // all, not even the flag.
  const name = deletedAt ? t('usernameRemovedId', { defaultValue: 'Username Removed' }) : author?.profile?.displayName;
  // Comes last in the style lists of the name and date, so it overrides `text1`. A falsy value
  // there is ignored.
  const color = (deletedAt || author?.isBlocked) && styles.greyed;
  return (
    <View
      role={props.accessibilityLabel ? 'group' : undefined}
      {...props}
      testID={`${id}-post-header`}
      style={[styles.column, style]}
    >
      {/* A phone's screen reader reads the label in place of the texts, except for those that are accessible. */}
      {!!userLabel && (
        <Text accessible style={[styles.label, userLabelStyle]}>
          {userLabel}
        </Text>
      )}
      <Text style={[styles.name, color]}>{name && (userFlag ? `${userFlag} ${name}` : name)}</Text>
      <Text accessible style={[styles.date, styles.underName, color]}>
        <RelativeTime date={createdAt} />
      </Text>
    </View>
  );
}

/**
 * The sample strings only give the skeletons a width, so they are transparent and hidden from
 * screen readers.
 */
const Loading = ({ LoadingSkeleton, style, ...props }: LoadingProps) => (
  <View {...props} style={[styles.column, styles.loading, style]}>
    <LoadingSkeleton type="text">
      <Text aria-hidden style={[styles.name, styles.unseen]}>
        {'Name Loading'}
      </Text>
    </LoadingSkeleton>
    <LoadingSkeleton type="text">
      <Text aria-hidden style={[styles.date, styles.unseen]}>
        {'loading time'}
      </Text>
    </LoadingSkeleton>
  </View>
);

export const PostHeader: LoadingComponent<Props, LoadingProps> = Object.assign(Header, { Loading });

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start', justifyContent: 'center' },
  loading: { gap: spacing._1 },
  label: {
    fontSize: fontSize.xs,
    fontWeight: fontWeight.semibold,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
    color: colors.text1,
  },
  name: { fontSize: fontSize.med, color: colors.text1 },
  date: { fontSize: fontSize.sm, color: colors.text1 },
  underName: { marginTop: spacing._1 },
  greyed: { color: colors.text2 },
  unseen: { color: 'transparent' },
});
