/*
 * Lays out a coach's hero, their group sessions and a fixed bar with the price and call button.
 * The coach comes from the widget state passed in, while the sessions come from a query of their
 * own, so either can fail or reload without the other. Pulling down or retrying the coach reloads
 * both, and the hero and the button open the same widget.
 */
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BigActionButton } from '@/common/buttons';
import { HorizontalList } from '@/common/lists';
import { Spinner } from '@/common/loading';
import { useIntl } from '@/common/social-ui/intl';
import { LoadFailure } from '@/common/states';
import { AppColors, H5, Margin, P1, Padding, shadow } from '@/common/theme';
import { type ConnectWrapper, SessionCard, useExpertRate, useUpcomingMobileGroupSessions } from '@/experts';
import { RefreshControl } from '@/platform/views/refreshControl';
import type { CircleCoachingParams } from '../routes';
import { CoachHero } from './CoachHero';

/**
 * The render prop is optional, so `undefined` has to be stripped before its parameters can be
 * read.
 */
type Render = NonNullable<ComponentProps<typeof ConnectWrapper>['render']>;

/**
 * Takes whatever ConnectWrapper gives its render function, except the loading flag, which arrives
 * renamed as `loadingWidgetData`.
 */
type Props = Omit<Parameters<Render>[0], 'loadingInitialData'> & {
  circle: CircleCoachingParams['circle'];
  loadingWidgetData: boolean;
  showGuarantee: boolean;
  showRating: boolean;
};

export function CircleCoachingContent(props: Props) {
  const { circle, error, loadingWidgetData, openWidget, reloadWidget, showGuarantee, showRating, widgetState } = props;
  const { coupon, expertiseSourceData: coach } = widgetState;
  const price = useExpertRate(coach);
  const { formatMessage } = useIntl();
  const sessions = useUpcomingMobileGroupSessions({ coupon, expert: circle.tovrikConfig.expertId, filterTags: false });
  // True only for a refetch after the first fetch since mounting. With cached sessions, the fetch
  // on opening has `isFetching` true but `isFetchedAfterMount` false, so the pull indicator stays
  // hidden. A first load without data is left to the spinner in `Sessions`.
  const isRefetching = sessions.isFetching && !sessions.isLoading && sessions.isFetchedAfterMount;

  // Neither reload is awaited; the refresh indicator follows the two loading flags instead.
  function refresh() {
    void sessions.refetch();
    reloadWidget();
  }

  // An error outranks a coach still held in the widget state: the hero gets none and the button is
  // disabled. `hasFailed` then keeps the hero from claiming that the coach has left. The bar sits
  // outside the scroll view, so it stays in place while the sessions scroll.
  return (
    <View style={styles.screen}>
      <ScrollView
        testID="circleCoachingContent"
        // Or the first tap after typing in a dialog would only close the keyboard.
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl refreshing={loadingWidgetData || isRefetching} onRefresh={refresh} />}
      >
        <CoachHero
          picture={circle.owner.profile?.picture}
          coach={error ? undefined : coach}
          hasFailed={Boolean(error)}
          showRating={showRating}
          onPress={openWidget}
        />
        {error ? (
          <LoadFailure
            isPart
            message={formatMessage({
              id: 'ug/5vq',
              defaultMessage:
                "Oops! We ran into an issue fetching the circle owner's information. Please swipe down to refresh.",
            })}
            onRetry={refresh}
          />
        ) : null}
        <Sessions sessions={sessions} card={{ coupon, moneyBackGuarantee: showGuarantee, showRating }} />
      </ScrollView>
      <View style={styles.bar}>
        <View style={[styles.price, { paddingBottom: coach?.pricing?.discount ? 35 : 45 }]}>{price.rate}</View>
        <BigActionButton
          testID="talkNowButton"
          title={formatMessage({ id: 'NZrnuI', defaultMessage: 'Talk One on One' })}
          disabled={!coach || Boolean(error)}
          onPress={openWidget}
          style={styles.button}
        />
      </View>
      {price.drawer}
    </View>
  );
}

type SessionsProps = {
  sessions: ReturnType<typeof useUpcomingMobileGroupSessions>;
  /**
   * Shared by all cards and typed from SessionCard, so a change to its props shows up here.
   */
  card: Pick<ComponentProps<typeof SessionCard>, 'coupon' | 'moneyBackGuarantee' | 'showRating'>;
};

/**
 * The states are not exclusive: a failed refresh shows its error above the cards that were already
 * there. A purchase refetches the list, so that the cards reflect the booking.
 */
function Sessions({ sessions: { data, isLoading, error, refetch }, card }: SessionsProps) {
  const { formatMessage } = useIntl();
  // Missing data and an empty list both become an empty array, which is why the text about no
  // sessions also checks `data`. Otherwise it would show during loading and after a failed first
  // load.
  const sessions = data?.groupSessions?.edges.map(({ node }) => node) ?? [];
  return (
    <View style={styles.sessions}>
      <H5 role="heading" style={[styles.heading, sessions.length === 0 && styles.centered]}>
        {formatMessage({ id: '8yWahv', defaultMessage: 'Upcoming Group Sessions' })}
      </H5>
      {isLoading && <Spinner />}
      {error && (
        <LoadFailure
          isPart
          message={formatMessage({
            id: 'npdJjV',
            defaultMessage:
              "Oops! We ran into an issue fetching the circle owner's sessions. Please swipe down to refresh.",
          })}
          onRetry={refetch}
        />
      )}
      {data && sessions.length === 0 && (
        <P1 style={styles.centered}>
          {formatMessage({
            id: 'wQEo0l',
            defaultMessage: 'This circle owner doesn’t have any group sessions scheduled right now.',
          })}
        </P1>
      )}
      {/* Keep the cards after a failed refresh, because one of them may have its booking open. */}
      {sessions.length > 0 && (
        <HorizontalList
          data={sessions}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <SessionCard {...item} {...card} onPurchase={() => void refetch()} />}
          contentContainerStyle={styles.cards}
        />
      )}
    </View>
  );
}

/** A discounted price and the regular one below it take a line each. */
const priceWidth = 154;

/**
 * On a narrow phone the button gives way so that the price keeps its minimum width. With 300 to
 * share and no gap, half would be 150, but the price needs 154, so the button shrinks to 146.
 */
const styles = StyleSheet.create({
  // Otherwise the bar's shadow would also show below the bar, above the phone's navigation buttons.
  screen: { flex: 1, backgroundColor: AppColors.white, overflow: 'hidden' },
  content: { paddingBottom: 20 },
  sessions: { gap: Margin.standard, paddingVertical: Padding.large },
  heading: { paddingHorizontal: Padding.standard, textTransform: 'uppercase' },
  centered: { paddingHorizontal: Padding.standard, textAlign: 'center' },
  cards: { gap: Margin.standard, paddingHorizontal: Padding.standard, paddingBottom: Padding.half },
  bar: {
    minHeight: 100,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Margin.half,
    paddingHorizontal: Padding.standard,
    backgroundColor: AppColors.white,
    ...shadow(8, AppColors.boxShadow, -2, 8),
  },
  button: { flexShrink: 1, width: '50%' },
  price: { flex: 1, minWidth: priceWidth, alignSelf: 'flex-end', paddingTop: Padding.medium },
});
