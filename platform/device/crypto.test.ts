/*
 * Compares the hash, Base64, token and UUID helpers with fixed results or formats, using Node's
 * `Buffer` as an independent encoder.
 */
import { hmacSha256, sha256, toBase64, tokenClaims, uuidV1, uuidV4 } from './crypto';

test('hashes and Base64 match reference values', () => {
  // The second test case of RFC 4231.
  expect(Buffer.from(hmacSha256('Jefe', 'what do ya want for nothing?')).toString('hex')).toBe(
    '5bdcc146bf60754e6a042426089575c75a003f089d2739839dec58b964ec3843',
  );
  expect(toBase64(sha256('abc'))).toBe('ungWv48Bz+pBQUDeXa4iI7ADYaOWF3qctBD/YfIAFa0=');
  // The "ü" takes two bytes in UTF-8, so six characters become seven bytes and the result ends in
  // two padding signs.
  expect(toBase64('Zürich')).toBe('WsO8cmljaA==');
});

test('token claims are decoded as UTF-8', () => {
  const claims = { given_name: 'Zoë ✓', exp: 1 };
  // `base64url` omits the padding and uses "-" and "_", as real tokens do.
  const payload = Buffer.from(JSON.stringify(claims)).toString('base64url');
  expect(tokenClaims(`header.${payload}.signature`)).toEqual(claims);
  expect(() => tokenClaims('nonsense')).toThrow('Not a JSON Web Token');
});

test('UUIDs have the format of their version and are unique', () => {
  const form = (version: number) =>
    new RegExp(`^[0-9a-f]{8}-[0-9a-f]{4}-${version}[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$`);
  // The tight loop makes many ids within one millisecond, where version 1 depends on its
  // increasing tick to stay unique.
  const ids = Array.from({ length: 500 }, () => [uuidV1(), uuidV4()]).flat();
  expect(ids[0]).toMatch(form(1));
  expect(ids[1]).toMatch(form(4));
  expect(new Set(ids).size).toBe(1000);
});
