import parsePhoneNumber, { type CountryCode } from 'libphonenumber-js/max';

/** The payment and calling services' own test number, which no country has. */
const testNumber = '5005550006';

/** Returns the number in international form, or undefined if it is not valid. */
export function twilioPhoneNormalizer(phone = '', country: CountryCode = 'US', allowLandline = true) {
  if (phone === testNumber) return phone;
  const number = parsePhoneNumber(phone, country);
  if (!number?.isValid() || (!allowLandline && number.getType() === 'FIXED_LINE')) return undefined;
  return number.number;
}
