/*
 * Lists the reviews that have a text, below a header that scrolls with them. Pages are requested
 * in two ways: an effect loads them until there are enough rows, and after that the list asks for
 * more when its end comes near. Both wait for a running request and stop at a failure, after which
 * a retry button or further scrolling goes on. Without rows, the list shows an error, a skeleton
 * or a note that there are no reviews.
 */
import { parseISO } from 'date-fns/parseISO';
import { type ReactElement, useEffect, useMemo, useRef } from 'react';
import { Text, View, type ViewProps } from 'react-native';
import { VerticalList } from '@/common/lists';
import { useReviews } from '../api';
import { ActivityIndicator } from '../dialog';
import { ListItem, Review, Skeleton } from '../display';
import { useTranslation } from '../text';
import { Button, makeStyles, OutlinedButton, useTheme } from '../theme';

const testIds = {
  reviewItem: 'expert-bio-review-list-item',
  noReviewsText: 'expert-bio-review-list-no-reviews-text',
};

/** Pages may hold few reviews with a text, so load them until the list fills the screen. */
const MINIMUM_REVIEWS_PRELOADED = 8;

/**
 * `message` is never empty, and a missing rating becomes 0.
 */
type ReviewRow = { id: string; message: string; rating: number; createdAt?: Date; reply?: string };

/**
 * Runs the paged query and flattens its pages into rows. As the data never goes stale, opening the
 * same expert again shows the cached pages without a new request.
 */
function useReviewRows(account: string, expertiseSourceId: string) {
  const reviews = useReviews(
    ['reviews', expertiseSourceId],
    { account, id: expertiseSourceId },
    {
      refetchOnWindowFocus: false,
      staleTime: Number.POSITIVE_INFINITY,
      // The last cursor of a page is the parameter of the next. A page without details or reviews
      // gives undefined, which ends the paging.
      getNextPageParam: (page) => page.expertiseSourceDetails?.reviews?.pageInfo.endCursor,
    },
  );
  // The inner `flatMap` filters and converts in one step: a review with a text gives one row, any
  // other none, so ten reviews with three texts become three rows. Only the first reply is kept.
  // The memo keeps the same array while only the status of the request changes.
  const rows = useMemo(
    () =>
      (reviews.data?.pages ?? []).flatMap(({ expertiseSourceDetails }) =>
        (expertiseSourceDetails?.reviews?.edges ?? []).flatMap(
          ({ node: { comment, rating, createdAt } }): ReviewRow[] =>
            comment?.message
              ? [
                  {
                    id: comment.id,
                    message: comment.message,
                    rating: rating ?? 0,
                    createdAt: createdAt ? parseISO(createdAt) : undefined,
                    reply: comment.replies?.edges[0]?.node.message ?? undefined,
                  },
                ]
              : [],
        ),
      ),
    [reviews.data],
  );
  const { hasNextPage, isFetching, isError, fetchNextPage } = reviews;
  // Not after a failure, which would repeat the request endlessly.
  const needsMore = rows.length < MINIMUM_REVIEWS_PRELOADED && hasNextPage && !isFetching && !isError;
  // `needsMore` turns false during a request and may turn true after it, which runs the effect
  // again. With three texts on each page, the rows grow from 3 to 6 to 9, and then it stops.
  useEffect(() => {
    if (needsMore) void fetchNextPage();
  }, [needsMore, fetchNextPage]);
  return { ...reviews, rows };
}

type Props = {
  account: string;
  /**
   * Also the key under which the reviews are cached.
   */
  expertiseSourceId: string;
  /** Scrolls with the reviews. */
  header: ReactElement;
};

export const ReviewsList = Object.assign(
  ({ account, expertiseSourceId, header }: Props) => {
    const { t } = useTranslation();
    const styles = useStyles();
    const { rows, isError, isFetching, hasNextPage, fetchNextPage, refetch, data } = useReviewRows(
      account,
      expertiseSourceId,
    );
    // Shared by the button in the empty list and the one in the footer.
    const retry = {
      title: t('retry', { defaultValue: 'Retry' }),
      // If the first page failed there is no data, and the query starts over. Otherwise only the
      // next page is requested, as `refetch` would load all the earlier ones again.
      onPress: () => void (data ? fetchNextPage() : refetch()),
    };
    // A ref, because scrolling must not render the list again.
    const hasScrolled = useRef(false);
    function loadMore() {
      // The list also reports its end whenever its height changes, as while the popover opens. A page that has failed is
      // requested again only if the user has scrolled since.
      if (!hasNextPage || isFetching || (isError && !hasScrolled.current)) return;
      // Uses up the scrolling, so that a page failing again waits for the user to scroll once
      // more.
      hasScrolled.current = false;
      void fetchNextPage();
    }

    // Shown only while there are no rows. The error comes first but gives way to the skeleton
    // during a retry, when `isError` may still be set.
    function withoutRows() {
      // A step's title would appear in the dialog's header, which the popover hides.
      if (isError && !isFetching)
        return (
          <View style={styles.empty}>
            <Text role="alert" accessibilityLiveRegion="assertive" style={styles.emptyText}>
              {t('somethingWentWrong', { defaultValue: 'Oops, something went wrong' })}
            </Text>
            <Button {...retry} />
          </View>
        );
      // `hasNextPage` counts too: if the pages so far hold no text, the note would otherwise flash
      // up between one request and the next.
      if (isFetching || hasNextPage) return <ReviewListSkeleton items={3} />;
      return (
        <View style={styles.empty}>
          <Text testID={testIds.noReviewsText} style={styles.emptyText}>
            {t('noReviewsYet', { defaultValue: "This expert doesn't have any reviews yet." })}
          </Text>
        </View>
      );
    }

    return (
      <VerticalList
        data={rows}
        keyExtractor={keyOf}
        // The rows hold nothing to focus, so the keyboard scrolls the list itself.
        tabIndex={0}
        renderItem={({ item, index }) => <ReviewListItem item={item} index={index} />}
        onEndReachedThreshold={0.2}
        onScroll={() => {
          hasScrolled.current = true;
        }}
        onEndReached={loadMore}
        ListHeaderComponent={header}
        ListEmptyComponent={withoutRows()}
        ListFooterComponent={
          // Of constant height: each change fires `onEndReached`, which would request a failed page again.
          rows.length > 0 && hasNextPage ? (
            <View style={styles.footer}>
              {isError && !isFetching ? <OutlinedButton {...retry} size="small" /> : <ActivityIndicator />}
            </View>
          ) : null
        }
      />
    );
  },
  { testIds },
);

/**
 * Keys come from the comments, so their ids must be unique across all pages.
 */
const keyOf = ({ id }: ReviewRow) => id;

/**
 * Each row draws the line below it and only the first one also a line above, so neighbours share a
 * single line. A review without a date passes undefined on instead of formatting it.
 */
function ReviewListItem({ item: review, index }: { item: ReviewRow; index: number }) {
  const { t, formatDate } = useTranslation();
  const { spacing } = useTheme();
  const styles = useStyles();
  return (
    <ListItem
      testID={testIds.reviewItem}
      dividerTop={index === 0}
      dividerBottom
      style={styles.item}
      content={
        <Review
          rating={review.rating}
          comment={review.message}
          date={review.createdAt && formatDate(review.createdAt, 'P')}
          reply={review.reply}
          texts={{ replyHeader: t('replyHeader', { defaultValue: 'Reply from Expert' }) }}
          marginBetweenStars={spacing(1)}
          styles={{
            container: styles.review,
            starContainer: styles.star,
            bodyText: styles.text,
            headerText: styles.bold,
            replyHeaderText: styles.bold,
            replyText: styles.reply,
          }}
        />
      }
    />
  );
}

interface SkeletonProps extends ViewProps {
  items: number;
}

/**
 * Imitates the shape of reviews while none are loaded. Every other one, beginning with the first,
 * has a shorter bar at the end like a reply, so three items show two of them.
 */
function ReviewListSkeleton({ items, style, ...props }: SkeletonProps) {
  const styles = useStyles();
  return (
    <View {...props} style={[styles.skeleton, style]}>
      {Array.from({ length: items }, (_, index) => (
        <View key={index} style={styles.review}>
          <View style={styles.skeletonStars}>
            {[1, 2, 3, 4].map((star) => (
              <Skeleton key={star} width={20} height={20} />
            ))}
          </View>
          <Skeleton width={115} height={12} />
          <Skeleton width="100%" height={24} />
          <Skeleton width="100%" height={24} />
          {index % 2 === 0 && <Skeleton width="50%" height={24} style={styles.skeletonReply} />}
        </View>
      ))}
    </View>
  );
}

/**
 * `review` pads the real rows as well as those of the skeleton, which is why `item` sets its own
 * padding to 0.
 */
const useStyles = makeStyles(({ palette, spacing, typography }) => ({
  footer: { height: spacing(8), alignItems: 'center', justifyContent: 'center' },
  empty: { alignItems: 'center', gap: spacing(2), paddingHorizontal: spacing(2.5), paddingVertical: spacing(8) },
  emptyText: { ...typography.body, color: palette.black.main, textAlign: 'center' },
  item: { paddingHorizontal: 0, paddingVertical: 0 },
  review: { flex: 1, padding: spacing(2) },
  star: { width: 15 },
  text: { ...typography.body, color: palette.black.main },
  bold: typography.fontWeightBold,
  reply: { color: palette.black[400] },
  skeleton: { paddingHorizontal: spacing(2.5), paddingVertical: spacing(1.25) },
  skeletonStars: { flexDirection: 'row', gap: spacing(0.5) },
  skeletonReply: { alignSelf: 'flex-end' },
}));
