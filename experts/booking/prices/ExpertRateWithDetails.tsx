import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { AnimatedDrawer } from '../../widget/popover';
import type { Expert } from '../../widget/state';
import { DiscountDetails } from './DiscountDetails';
import { ExpertRate } from './ExpertRate';

type Props = { expert: Pick<Expert, 'pricing'>; style?: StyleProp<ViewStyle> };

/** The expert's rate, with a drawer that explains the discount. The drawer opens over the caller's container. */
export function ExpertRateWithDetails({ expert, style }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const description = expert.pricing?.discount?.description;
  return (
    <>
      <ExpertRate expert={expert} style={style} onDetailsPress={() => setIsOpen(true)} />
      {description ? (
        <AnimatedDrawer showPopover={isOpen} contentHeight={30} elastic>
          <DiscountDetails
            description={description}
            discountComponent={<ExpertRate expert={expert} />}
            onClose={() => setIsOpen(false)}
          />
        </AnimatedDrawer>
      ) : null}
    </>
  );
}
