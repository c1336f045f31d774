/*
 * Checks that secrets outlive the clearing of page data in the same `sessionStorage`.
 */
import { clearPageData } from '@/platform/views/pageData.web';
import { secureStorage } from './secureStorage.web';

test('a secret stays when the data of embedded pages is removed', async () => {
  await secureStorage.setItem('token', 'secret');
  sessionStorage.setItem('visits', '3');
  clearPageData();
  expect(sessionStorage.getItem('visits')).toBeNull();
  expect(await secureStorage.getItem('token')).toBe('secret');
  await secureStorage.removeItem('token');
  // Nothing is left, so `removeItem` used the same prefixed name as `setItem`.
  expect(sessionStorage).toHaveLength(0);
});
