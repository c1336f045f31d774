/*
 * Turns the known facts about an error into query filters for the configured list of errors.
 */
import { AppConfigWithQD, settings } from '@/core/config';
import { encodeText } from '@/core/links/encodeText';
import { getAuthUserId } from '@/core/store';
import { device } from '@/platform/device/device';

/** A link to the crash reporter, filtered by this error, user and device. */
export function errorUrl({ message = '' }: { message?: string }) {
  const filters = {
    'event.message': message,
    'user.id': getAuthUserId(),
    'metaData.device.uniqueId': device.uniqueId,
  };
  // Empty values are left out, so without a signed-in user the link isn't narrowed by user.
  // Encoding turns "a&b" into "a%26b", which keeps it one value.
  const query = Object.entries(filters)
    .filter(([, value]) => value)
    .map(([name, value]) => `filters[${name}][0][type]=eq&filters[${name}][0][value]=${encodeText(value)}`)
    .join('&');
  return `${AppConfigWithQD.select(settings.errorLists)}?${query}`;
}
