/*
 * Supplies the service, style and font contexts around a view, so that it can be mounted on its
 * own with plain props.
 */
import type { ComponentType } from 'react';
import { TrackTileServiceProvider } from './sync/serviceContext';
import type { TrackTileService } from './sync/trackTileService';
import { type StyleOverrides, StyleOverridesProvider } from './ui/styleOverrides';
import { type FontOverrides, FontOverridesProvider } from './ui/Text';

type HostProps = {
  trackTileService: TrackTileService;
  styles?: StyleOverrides;
  fonts?: FontOverrides;
};

/**
 * One shared object, so the context values stay identical between renders. A new literal each time
 * would make the consumers render again.
 */
const none = {};

/** Wraps a view for mounting by a host, which also passes the service, styles and fonts as props. */
export function hosted<Props extends object>(View: ComponentType<Props>) {
  // Each call creates a new component type, so call hosted at module level: during a render it
  // would remount the view and lose its state.
  return function Hosted(props: Props & HostProps) {
    const { trackTileService, styles = none, fonts = none } = props;
    return (
      <TrackTileServiceProvider value={trackTileService}>
        <StyleOverridesProvider value={styles}>
          <FontOverridesProvider value={fonts}>
            <View {...props} />
          </FontOverridesProvider>
        </StyleOverridesProvider>
      </TrackTileServiceProvider>
    );
  };
}
