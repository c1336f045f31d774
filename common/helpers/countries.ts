import { getLocaleLanguageCode } from '@/core/units';

type Country = {
  name: string;
  alpha2Code: string;
  alpha3Code: string;
};

/** Common names by ISO 639-3 code. */
type Translations = Partial<Record<string, string>>;

const priority = ['USA', 'GBR', 'CAN', 'AUS', 'MEX'];
const rank = ({ alpha3Code }: Country) => {
  const index = priority.indexOf(alpha3Code);
  return index < 0 ? priority.length : index;
};

export const countryComparer = (a: Country, b: Country) =>
  rank(a) - rank(b) || Number(a.name > b.name) - Number(a.name < b.name);

/** Sorts in place. */
export const sortCountryData = <Item extends Country>(countries: Item[]) => countries.sort(countryComparer);

const namedLanguages: Partial<Record<string, string>> = { es: 'spa', de: 'deu', fr: 'fra', pt: 'por' };

export const getCountryNameLocale = (language: string, translations: Translations, fallback: string) =>
  translations[namedLanguages[language] ?? ''] ?? fallback;

let countries: Promise<Country[]> | undefined;

async function loadCountries() {
  const { default: data } = await import('./countries.json');
  const language = getLocaleLanguageCode();
  return sortCountryData(
    data.map(({ name, translations, ...codes }) => ({
      ...codes,
      name: getCountryNameLocale(language, translations, name),
    })),
  );
}

/** Loads the countries on first use and caches them, named in the device's language at that time. */
export function getCountriesWithCodes() {
  countries ??= loadCountries().catch((failure: unknown) => {
    // Don't cache the failure, so that the next caller tries again.
    countries = undefined;
    throw failure;
  });
  return countries;
}
