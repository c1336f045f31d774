import type { EmbeddedPlayerProps } from './embeddedPlayer';

export const EmbeddedPlayer = ({ url, title }: EmbeddedPlayerProps) => (
  <iframe
    src={url}
    title={title}
    // The player can neither open a window nor navigate the app away.
    sandbox="allow-scripts allow-same-origin"
    allow="autoplay; encrypted-media; fullscreen"
    data-testid="embedded-player"
    style={{ flex: 1, border: 'none' }}
  />
);
