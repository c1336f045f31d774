/*
 * Turns the pricing of a session or series into a price block, taking the texts from
 * parseGroupSession and the payable amount from costOf.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { GroupSession } from '../../widget/state';
import { useTranslation } from '../../widget/text';
import { PriceBlock } from '../prices';
import { costOf, parseGroupSession } from './groupSession';

const testIds = { price: 'group-call-details-price', discountedPrice: 'group-call-details-discounted-price' };

type Props = {
  session: Pick<GroupSession, 'pricing' | 'seriesParts' | 'date' | 'intendedDuration'>;
  onDetailsPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** What a session or a whole series costs, or nothing if that is unknown. */
export const WidgetGroupSessionCost = Object.assign(
  ({ session, onDetailsPress, style }: Props) => {
    const translation = useTranslation();
    const { t } = translation;
    // Missing pricing counts as an empty object. The regular price needs both a discount and a
    // total above zero: 4500 discounted to 0 shows "FREE!" beside "Reg: $45.00".
    const { totalCost, discount } = session.pricing ?? {};
    const parsed = parseGroupSession(session, translation);
    // The text is empty when the cost is not a number. A cost of 0 gives the free text instead, so
    // it is shown, but without a unit because costOf is then falsy.
    if (!parsed.formattedPrice) return null;
    return (
      <PriceBlock
        testIds={testIds}
        price={parsed.formattedPrice}
        unit={
          costOf(session.pricing)
            ? t('nPerSessionSuffix', {
                defaultValue_one: '/session',
                defaultValue_other: '/{{count}} sessions',
                count: parsed.isSeries ? parsed.count : 1,
              })
            : undefined
        }
        regularPrice={totalCost && discount ? parsed.originalFormattedPrice : undefined}
        onDetailsPress={discount?.description ? onDetailsPress : undefined}
        style={style}
      />
    );
  },
  { testIds },
);
