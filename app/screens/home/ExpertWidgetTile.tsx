/*
 * Wraps a home tile card in the expert widget, which handles the press, as the card gets no
 * handler of its own.
 */
import { BrandColors } from '@/common/brand';
import { HomeTileCard } from '@/common/cards';
import { useAppConfig } from '@/common/contexts';
import { t } from '@/core/i18n';
import { Connect, WidgetVariant } from '@/experts';

export default function ExpertWidgetTile() {
  const { brand, connectTile } = useAppConfig();
  // Without showInitialQuestion the question is skipped, and an empty button text falls back to
  // the translated 'Connect'.
  const { account = '', showInitialQuestion, initialButtonText } = connectTile;
  return (
    <Connect
      account={account}
      skipInitialQuestion={!showInitialQuestion}
      primaryColor={BrandColors.palette.lapis}
      variant={WidgetVariant.transparent}
      showExpertRating={false}
    >
      <HomeTileCard Icon={brand.icons['connect-tile']} title={initialButtonText || t('Connect')} />
    </Connect>
  );
}
