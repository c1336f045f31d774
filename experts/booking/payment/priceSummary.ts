/*
 * Turns an expert's pricing and a date into the texts of the confirmation screen. The header, the
 * discount's terms and the no-show fee are worked out separately and then put together, with the
 * parts that don't apply left out. Prices come in as cents, and all texts go through the passed
 * `t` and formatters, so the result follows the user's language.
 */
import type { Expert } from '../../widget/state';
import type { useTranslation, WidgetT } from '../../widget/text';
import type { LayoutOptions } from './SessionConfirmation';

/** How long the discount lasts. */
function durationText(minutes: number, t: WidgetT) {
  // 120 minutes still read "120min"; 150 become "2.5 hours".
  if (minutes <= 120)
    return t('nMinutesShort', {
      defaultValue_one: '{{count}}min',
      defaultValue_other: '{{count}}min',
      count: minutes,
    });
  // Rounded to two decimals: 125 minutes are 2.0833 hours and read "2.08 hours".
  return t('nHoursLong', {
    defaultValue_one: '{{count}} hour',
    defaultValue_other: '{{count}} hours',
    count: Math.round((minutes / 60) * 100) / 100,
  });
}

type Booking = { expert: Expert; isScheduled: boolean; date: string };
type Texts = Pick<ReturnType<typeof useTranslation>, 't' | 'formatPrice' | 'formatDate'>;

/** What a call or video with an expert costs, and when the card is charged. */
export function priceSummary(
  { expert, isScheduled, date }: Booking,
  { t, formatPrice, formatDate }: Texts,
): LayoutOptions {
  const { costPerMinute, discount } = expert.pricing ?? {};
  const free = t('freeExclamation', { defaultValue: 'FREE!' });
  const perMinute = (cents: number) => t('minutePrice', { defaultValue: '{{fee}}/min', fee: formatPrice(cents) });

  // Undefined without an appointment or with a fee of 0. The text serves twice, in the subtitle
  // and as a disclaimer's title.
  const noShowFee =
    isScheduled && expert.noShowFee
      ? t('noShowFee', { defaultValue: '{{fee}} No-Show Fee', fee: formatPrice(expert.noShowFee) })
      : undefined;

  // The order matters: a price of 0 is free whatever the discount says, and an unknown price
  // leaves the header empty rather than promising a free call. An asterisk points to the terms in
  // the subtitle.
  function header() {
    if (!costPerMinute) return costPerMinute === 0 ? free : '';
    if (!discount) return perMinute(costPerMinute);
    if (!discount.discountedCostPerMinute) return t('discountedFree', { defaultValue: 'FREE!*' });
    const fee = formatPrice(discount.discountedCostPerMinute);
    return t('discountedMinutePrice', { defaultValue: '{{fee}}/min*', fee });
  }

  // Depends on the same two values as the asterisk in `header`, so neither appears without the
  // other. At 200 cents, with 100 for the first 15 minutes, the lines read "*$1.00/min - first
  // 15min" and "*$2.00/min - after 15min".
  function discountTerms() {
    if (!discount || !costPerMinute) return undefined;
    const discountMinutes = durationText(discount.discountedMinutes ?? 0, t);
    const first = t('partialDiscountFirst', {
      defaultValue: '*{{label}} - first {{discountMinutes}}',
      label: discount.discountedCostPerMinute ? perMinute(discount.discountedCostPerMinute) : free,
      discountMinutes,
    });
    const after = t('partialDiscountAfter', {
      defaultValue: '*{{costMinute}}/min - after {{discountMinutes}}',
      costMinute: formatPrice(costPerMinute),
      discountMinutes,
    });
    return `${first}\n${after}`;
  }

  // There is exactly one disclaimer: the no-show fee's text replaces the general one and repeats
  // when the card is charged.
  return {
    priceHeader: header(),
    priceSubtitle: [discountTerms(), noShowFee].filter(Boolean).join('\n'),
    itemTitle: t('oneOnOneSession', { defaultValue: '1 on 1 Session' }),
    itemDescription: [
      t('withExpert', { defaultValue: 'With {{expert}}', expert: expert.name }),
      formatDate(date, 'P'),
      formatDate(date, 'p z'),
    ].join('\n'),
    disclaimers: [
      noShowFee
        ? {
            title: noShowFee,
            message: t('chargedIfNoShow', {
              defaultValue:
                'Charged if you do not attend your scheduled call. Your card will be authorized but will not be charged until the end of your call.',
            }),
          }
        : {
            title: t('cardAuthorization', { defaultValue: 'Card Authorization' }),
            message: t('chargedAtEnd', {
              defaultValue: 'Your card will be authorized but will not be charged until the end of your call.',
            }),
          },
    ],
  };
}
