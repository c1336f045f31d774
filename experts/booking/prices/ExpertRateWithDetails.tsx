import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { AnimatedDrawer } from '../../widget/popover';
import type { Expert } from '../../widget/state';
import { DiscountDetails } from './DiscountDetails';
import { ExpertRate } from './ExpertRate';

type Props = { expert: Pick<Expert, 'pricing'>; style?: StyleProp<ViewStyle> };

/**
 * Returns the expert's rate, and the drawer that explains the discount. The caller renders both. The drawer opens over
 * the container that it is in.
 */
export function useExpertRate(expert: Props['expert'] | null, style?: Props['style']) {
  const [isOpen, setIsOpen] = useState(false);
  if (!expert) return {};
  const description = expert.pricing?.discount?.description;
  return {
    rate: <ExpertRate expert={expert} style={style} onDetailsPress={() => setIsOpen(true)} />,
    drawer: description ? (
      <AnimatedDrawer showPopover={isOpen} contentHeight={30} elastic>
        <DiscountDetails
          description={description}
          discountComponent={<ExpertRate expert={expert} />}
          onClose={() => setIsOpen(false)}
        />
      </AnimatedDrawer>
    ) : undefined,
  };
}

/** The expert's rate, with a drawer that explains the discount. The drawer opens over the caller's container. */
export function ExpertRateWithDetails({ expert, style }: Props) {
  const { rate, drawer } = useExpertRate(expert, style);
  return (
    <>
      {rate}
      {drawer}
    </>
  );
}
