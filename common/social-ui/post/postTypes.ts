import type { ComponentType, ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';

/** One kind of reaction on a post or message. */
export type ReactionTotal = {
  /** An emoji, or the type of an animated one. */
  type: string;
  /** The image URL of an animated emoji. */
  url?: string | null;
  count: number | null;
  userHasReacted?: boolean | null;
};

type PostAuthor = {
  isBlocked?: boolean | null;
  profile?: { displayName?: string | null; picture?: string | null } | null;
};

export type KitPost = {
  id: string;
  createdAt: string | null;
  deletedAt?: string | null;
  message?: string | null;
  replyCount?: number | null;
  reactionTotals?: readonly ReactionTotal[] | null;
  author?: PostAuthor | null;
};

export type ToggleReaction = (type: string, url?: string) => void;

export type MarkdownComponent = ComponentType<{ markdown: string }>;

/** Renders a placeholder the size of its invisible child. */
export type LoadingSkeleton = ComponentType<{ type: 'text' | 'pill'; children: ReactElement }>;

export type LoadingComponent<Props, LoadingProps> = ((props: Props) => ReactNode) & {
  Loading: (props: LoadingProps) => ReactNode;
};

export interface ContainerProps extends Omit<ViewProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}
