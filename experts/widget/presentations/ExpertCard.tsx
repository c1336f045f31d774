/*
 * Renders the widget as a card with the expert's picture, name and biography above the price and a
 * button. During the initial loading a skeleton replaces the upper part and the button is
 * disabled. The title and action of the button come from the same helpers as in the plain button,
 * so both presentations behave alike.
 */
import { Text, View } from 'react-native';
import { Avatar, getExpertBioData, Skeleton } from '../display';
import { useTranslation } from '../text';
import { Button, makeStyles } from '../theme';
import { ExpertPrice } from './ExpertPrice';
import { getWidgetButtonText, type PresentationProps, pressActionOf } from './presentationProps';

const testIds = {
  avatar: 'expert-avatar',
  name: 'expert-name',
  bio: 'expert-bio',
  cost: 'expert-cost',
  connect: 'expert-connect-button',
};

/**
 * Stays the same whatever title the button has.
 */
const EXPERT_CARD_ACCESSIBILITY_LABEL = 'Connect Expert card';

export const ExpertCard = Object.assign(
  (props: PresentationProps) => {
    const { t } = useTranslation();
    const styles = useStyles();
    const { loadingInitialData, widgetState } = props;
    // Null while loading, after a failure or when nobody is available, so each use below has to
    // allow for that.
    const expert = widgetState.expertiseSourceData;
    // Called without an expert too. The biography is then still shown if there is one, but the
    // name is left out.
    const { name, bio, avatarUrl } = getExpertBioData(props, expert);
    return (
      <View style={styles.card}>
        {loadingInitialData ? (
          <View style={styles.upper}>
            <Skeleton variant="circle" width={65} height={65} />
            <Skeleton width={100} height={12} />
            <Skeleton width={200} height={10} />
            <Skeleton width={150} height={10} />
          </View>
        ) : (
          <View style={styles.upper}>
            <Avatar testID={testIds.avatar} size={65} src={avatarUrl} available={expert?.online ?? false} />
            {expert && (
              <Text testID={testIds.name} numberOfLines={1} style={styles.name}>
                {name}
              </Text>
            )}
            {bio ? (
              <Text testID={testIds.bio} style={styles.bio}>
                {bio}
              </Text>
            ) : null}
          </View>
        )}
        <ExpertPrice testID={testIds.cost} expert={expert} />
        <Button
          testID={testIds.connect}
          accessibilityLabel={EXPERT_CARD_ACCESSIBILITY_LABEL}
          size="large"
          multiLine
          disabled={loadingInitialData}
          title={getWidgetButtonText({ ...props, t })}
          onPress={pressActionOf(props)}
          buttonStyle={styles.connect}
        />
      </View>
    );
  },
  { testIds },
);

/**
 * `upper` takes the spare height, which keeps the price and the button at the bottom of a card
 * with little text. The card fills a narrow container but stops growing at 350.
 */
const useStyles = makeStyles(({ palette, shape, spacing, typography }) => ({
  card: {
    ...shape.boxShadow,
    width: '100%',
    maxWidth: 350,
    minHeight: 335,
    padding: spacing(2.5),
    gap: spacing(1),
    borderRadius: shape.borderRadius.medium,
  },
  upper: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  name: { ...typography.h5, color: palette.black.main, marginTop: spacing(1.5) },
  connect: { paddingHorizontal: spacing(1) },
  bio: { ...typography.caption, color: palette.black.main, textAlign: 'center', marginTop: spacing(1) },
}));
