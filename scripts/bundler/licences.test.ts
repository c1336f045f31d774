/*
 * Runs on packages that are really installed, so the texts come from their own folders.
 */
import { licencesOf } from './licences';

test('each package is listed once, with the others under the same licence text', () => {
  const files = ['react', 'react/jsx-runtime', 'react-dom', 'axios', '@wry/trie'].map((name) => require.resolve(name));
  const [unnamed, axios, react, ...others] = licencesOf([...files, __filename]);
  expect(unnamed).toMatch(/^## @wry\/trie\n\nMIT \(.*wryware/);
  expect(axios).toMatch(/^## axios\n\n.*Copyright/s);
  expect(react).toMatch(/^## react, react-dom\n\nMIT License\n\nCopyright \(c\) Meta/);
  expect(others).toEqual([]);
});
