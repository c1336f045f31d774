/*
 * Checks that a failed import of the parser leaves the raw text readable, and that a text mounted
 * later loads the parser again.
 */
import { render, screen, waitFor } from '@testing-library/react';
import { Markdown } from './Markdown';

/**
 * Jest hoists the mock factory above the imports and lets it use outer variables only if their
 * names start with `mock`.
 */
let mockIsOffline = true;
jest.mock('./MarkdownView', () => {
  if (mockIsOffline) throw new Error('Network Error');
  return jest.requireActual('./MarkdownView');
});

test('if the parser fails to load, the raw text is shown and the next text tries again', async () => {
  render(<Markdown>Drink **water**</Markdown>);
  // The opacity is 0 while loading and unset after the failure.
  await waitFor(() => expect(screen.getByText('Drink **water**').parentElement?.style.opacity).toBe(''));
  mockIsOffline = false;
  render(<Markdown>Sleep **well**</Markdown>);
  await screen.findByText('well');
});
