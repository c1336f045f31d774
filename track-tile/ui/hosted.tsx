import type { ComponentType } from 'react';
import { TrackTileServiceProvider } from '../sync/serviceContext';
import type { TrackTileService } from '../sync/trackTileService';
import { type StyleOverrides, StyleOverridesProvider } from './styleOverrides';
import { type FontOverrides, FontOverridesProvider } from './Text';

type HostProps = {
  trackTileService: TrackTileService;
  styles?: StyleOverrides;
  fonts?: FontOverrides;
};

const none = {};

/** The form in which a host mounts a view of this folder: it also gives the service, and its styles and fonts. */
export function hosted<Props extends object>(View: ComponentType<Props>) {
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
