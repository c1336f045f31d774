/*
 * Derives display texts from a user whose profile and address may be missing.
 */
import { getCountryFlag } from '@/common/helpers';
import { intl } from '@/common/social-ui/intl';

type User = {
  profile?: { displayName: string | null } | null;
  patient?: { address: readonly { country: string | null }[] | null } | null;
};

/**
 * Only the first address counts; a missing or empty list passes undefined on.
 */
export const countryFlagOf = (user?: User | null) => getCountryFlag(user?.patient?.address?.[0]?.country ?? undefined);

/**
 * If the flag is empty, trim removes the leading space, so " Ana" becomes "Ana".
 */
export const withCountryFlag = (user: User | null, name: string) => `${countryFlagOf(user)} ${name}`.trim();

export const profileLinkLabel = ({ profile }: User) =>
  intl.formatMessage(
    { id: 'O62ndc', defaultMessage: "Go to {userName}'s profile" },
    { userName: profile?.displayName },
  );
