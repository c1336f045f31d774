/*
 * Turns the project's configuration into home tiles that open another screen when pressed. Apps
 * and circles yield one card per entry and nothing for an empty list, while learning and support
 * are single cards behind a switch. Each target comes from a route helper, whose result is spread
 * into navigate.
 */
import { useNavigation } from '@react-navigation/native';
import BookOpen from 'lucide-react-native/icons/book-open';
import { View } from 'react-native';
import { circleDetailsRoute } from '@/circles/routes';
import { BrandColors, type BrandIcon } from '@/common/brand';
import { HomeTileCard } from '@/common/cards';
import { type AppTile, useAppConfig } from '@/common/contexts';
import { Analytics, Events } from '@/core/analytics';
import { t } from '@/core/i18n';
import { appTileRoute, learnRoute, supportRoute } from '@/marketplace/routes';

/**
 * The id has three uses: as React key, as the key of the brand's icon and as the tracked applet
 * id. It must be unique within the list.
 */
export function AppHomeTile() {
  const { brand, appTiles = [] } = useAppConfig();
  const { navigate } = useNavigation();

  function open(appTile: AppTile) {
    void Analytics.track(Events.marketplace.appletOpened, { appletId: appTile.id });
    navigate(...appTileRoute({ appTile }));
  }
  return appTiles.map((tile) => (
    <HomeTileCard
      key={tile.id}
      Icon={brand.icons[tile.id] ?? tile.icon}
      title={tile.title}
      onPress={() => open(tile)}
    />
  ));
}

export function CircleHomeTile() {
  const { brand, circles } = useAppConfig();
  const { navigate } = useNavigation();
  return circles.map((circle) => (
    <HomeTileCard
      key={circle.circleId}
      Icon={brand.icons[circle.circleId] ?? brand.icons['default-circle']}
      title={circle.buttonText || circle.circleName}
      onPress={() => navigate(...circleDetailsRoute({ ...circle, disableCircleMembersTab: true }))}
    />
  ));
}

/**
 * The colour follows the props, so it overrides one that the card passes in.
 */
const LearningIcon: BrandIcon = (props) => <BookOpen {...props} color={BrandColors.text.dark} aria-hidden />;

export function LearningHomeTile() {
  const { learningTileEnabled } = useAppConfig();
  const { navigate } = useNavigation();
  if (!learningTileEnabled) return null;
  return (
    <HomeTileCard
      Icon={LearningIcon}
      title={t('Learning Library')}
      onPress={() => navigate(...learnRoute({ disableGroupCoaching: true }))}
    />
  );
}

export function SupportHomeTile() {
  const { brand, supportTileEnabled, supportTileSettings } = useAppConfig();
  const { navigate } = useNavigation();
  // Returns only after the hooks have run, as their order must not depend on the switch.
  if (!supportTileEnabled) return null;
  // An empty override counts as none. The title then comes from the translation, and 'Support' is
  // used if the key has no text.
  return (
    <View testID="support-tile-wrapper">
      <HomeTileCard
        Icon={brand.icons['support-tile']}
        title={supportTileSettings?.titleOverride || t('support-request-title', { defaultValue: 'Support' })}
        onPress={() => navigate(...supportRoute())}
      />
    </View>
  );
}
