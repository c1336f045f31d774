import { useState } from 'react';
import type { Expert } from '../../widget/state';
import { useTranslation } from '../../widget/text';
import { DiscountDetailsDescription } from './DiscountDetails';
import { ExpertDiscountedRate, isExpertWithDiscount } from './ExpertDiscountedRate';
import { useSlideInFromTopAnimation } from './useSlideInFromTopAnimation';

/**
 * Returns the expert's discounted rate, with a link that toggles the description, and the description itself. The
 * caller renders both. Without a discount, both are undefined.
 */
export function useDiscountedRate(expert: Expert, animation?: { offset: number }) {
  const { t } = useTranslation();
  const [isShown, setIsShown] = useState(false);
  const [show, hide, slideIn] = useSlideInFromTopAnimation({ ...animation, setShouldShow: setIsShown });
  if (!isExpertWithDiscount(expert)) return {};
  const { description } = expert.pricing.discount;
  return {
    rate: (
      <ExpertDiscountedRate
        expert={expert}
        detailsLabel={
          isShown ? t('hideDetails', { defaultValue: 'Hide Details' }) : t('details', { defaultValue: 'Details' })
        }
        onDetailsPress={description ? () => (isShown ? hide : show).start() : undefined}
      />
    ),
    description:
      isShown && description ? <DiscountDetailsDescription description={description} style={slideIn} /> : undefined,
  };
}
