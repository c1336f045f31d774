import { addMinutes } from 'date-fns/addMinutes';
import type { GroupSession, GroupSessionPricing } from '../../widget/state';
import type { useTranslation, WidgetT } from '../../widget/text';
import { displayMinutes } from '../../widget/text';

export type SeriesPart = NonNullable<GroupSession['seriesParts']>[number];

type Formatters = Pick<ReturnType<typeof useTranslation>, 't' | 'formatDate' | 'formatPrice'>;

/** The prices are empty if they are unknown. */
type Prices = {
  /** What the user pays. */
  formattedPrice: string;
  /** The price with its unit, such as the length of the session or the number of parts of a series. */
  formattedPricePerUnit: string;
  /** The price without the user's discount. */
  originalFormattedPrice: string;
};

export type ParsedGroupSession = Prices & { formattedDate: string } & (
    | { isSeries: false }
    | { isSeries: true; count: number; allParts: SeriesPart[]; lastPart: SeriesPart }
  );

/** What the user pays, in cents. */
export const costOf = (pricing: Pick<GroupSessionPricing, 'totalCost' | 'discount'> | null) =>
  pricing?.discount?.discountedCost ?? pricing?.totalCost;

/** The texts of a session or series. A series is sold as a whole, and its parts stay in the order of the service. */
export function parseGroupSession(
  session: Pick<GroupSession, 'seriesParts' | 'pricing' | 'date' | 'intendedDuration'>,
  { t, formatDate, formatPrice }: Formatters,
): ParsedGroupSession {
  const free = t('freeExclamation', { defaultValue: 'FREE!' });
  const priceOf = (cost: number | null | undefined) => {
    if (typeof cost !== 'number') return '';
    return cost ? formatPrice(cost) : free;
  };
  const dateOf = (date: string | null | undefined, pattern: string) => (date ? formatDate(date, pattern) : '');

  const price = priceOf(costOf(session.pricing));
  const prices = { formattedPrice: price, originalFormattedPrice: priceOf(session.pricing?.totalCost) };
  const allParts = session.seriesParts ?? [];
  const lastPart = allParts.at(-1);
  if (lastPart) {
    const count = allParts.length;
    return {
      ...prices,
      isSeries: true,
      lastPart,
      allParts,
      count,
      formattedPricePerUnit:
        !price || price === free
          ? price
          : t('formattedSeriesCost', {
              defaultValue_one: '{{price}} for all {{count}} Sessions',
              defaultValue_other: '{{price}} for all {{count}} Sessions',
              price,
              count,
            }),
      formattedDate: t('formattedSeriesDates', {
        defaultValue: '{{startDate}} through {{endDate}}',
        startDate: dateOf(allParts[0]?.date, 'P'),
        endDate: dateOf(lastPart.date, 'P'),
      }),
    };
  }
  return {
    ...prices,
    isSeries: false,
    formattedPricePerUnit:
      price &&
      t('priceWithSessionDuration', {
        defaultValue: '{{price}}/{{duration}} Session',
        price,
        duration: displayMinutes({ minutes: session.intendedDuration ?? 0, t }),
      }),
    formattedDate: dateOf(session.date, 'P p z'),
  };
}

export const spotsAvailableText = (openSpots: number | null | undefined, t: WidgetT) =>
  openSpots
    ? t('spotsAvailable', {
        defaultValue_one: '{{count}} Spot Available!',
        defaultValue_other: '{{count}} Spots Available!',
        count: openSpots,
      })
    : t('soldOut', { defaultValue: 'Sold Out!' });

export const hasEnded = ({ startTime, intendedDuration }: GroupSession, now: Date) =>
  startTime !== null && addMinutes(startTime, intendedDuration ?? 0) < now;
