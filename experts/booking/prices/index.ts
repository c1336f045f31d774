export { DiscountDetails } from './DiscountDetails';
export { ExpertDiscountedRate, isExpertWithDiscount } from './ExpertDiscountedRate';
export { ExpertRate } from './ExpertRate';
export { ExpertRateWithDetails, useExpertRate } from './ExpertRateWithDetails';
export { MoneyBackGuarantee } from './MoneyBackGuarantee';
export { PriceBlock } from './PriceBlock';
export { useDiscountedRate } from './useDiscountedRate';
export { useSlideInFromTopAnimation } from './useSlideInFromTopAnimation';
