/*
 * Keeps the current brand id in state, starting with the default brand, and shares it with its
 * config and two ways to change it through a context. The development button shows the id and
 * steps to the next one. The app config context below gets a constant instead, so changing the
 * brand here leaves that config as it is.
 */
import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import { brandConfigMap, defaultBrandConfig } from '@/app/branding';
import { type BrandConfig, SecondaryButton } from '@/common/brand';
import { AppConfigContext, noAppConfig } from '@/common/contexts';

type Branding = {
  brandId: string;
  brandConfig: BrandConfig;
  setBrandId: (id: string) => void;
  cycleBranding: () => void;
};

const BrandingContext = createContext<Branding>({
  brandId: defaultBrandConfig.brand.id,
  brandConfig: defaultBrandConfig,
  setBrandId: () => undefined,
  cycleBranding: () => undefined,
});

export const useBranding = () => useContext(BrandingContext);

const idAfter = (id: string) => {
  const ids = Object.keys(brandConfigMap);
  // The id after the last one wraps round to the first: with keys a, b and c, `ids[3]` is
  // undefined for c, so a follows. An unknown id has index -1 and also leads to the first. An
  // empty map returns the id unchanged.
  return ids[ids.indexOf(id) + 1] ?? ids[0] ?? id;
};

/** Screens outside a research project use the build's default brand, regardless of the server's choice. */
const buildAppConfig = noAppConfig(defaultBrandConfig.brand);

export function BrandingProvider({ children }: { children: ReactNode }) {
  const [brandId, setBrandId] = useState(defaultBrandConfig.brand.id);
  const branding = useMemo(
    () => ({
      brandId,
      brandConfig: brandConfigMap[brandId] ?? defaultBrandConfig,
      setBrandId,
      // Passed as an updater, `idAfter` gets the latest id, so two quick presses advance by two
      // brands.
      cycleBranding: () => setBrandId(idAfter),
    }),
    [brandId],
  );
  return (
    <BrandingContext value={branding}>
      <AppConfigContext value={buildAppConfig}>{children}</AppConfigContext>
    </BrandingContext>
  );
}

/** A development control. */
export function CycleBrandButton() {
  const { brandId, cycleBranding } = useBranding();
  return <SecondaryButton title={brandId} onPress={cycleBranding} />;
}
