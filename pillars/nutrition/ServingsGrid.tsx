import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Spinner } from '@/common/loading';
import { LoadFailure } from '@/common/states';
import { AppColors, P1, ZQSpacing } from '@/common/theme';
import { t } from '@/core/i18n';
import { getInternationalizedTitleByType } from '@/graphql/coding';
import { SEARCH_NUTRITION_VARS } from '../catalogues';
import { useSearchCodingsQueryQuery } from '../codingSearch.generated';
import { passTimeToEditEntryMessage, quickAddOrder } from '../entries/pillarRules';
import { HorizontalTileList } from '../sections/HorizontalTileList';
import { TileGraphic } from '../sections/TileGraphic';
import { defaultServings, imgWithName, quickAddPositions } from './nutritionPillar';
import type { FoodNode } from './nutritionRecents';

export type AddFood = (count: number, food: FoodNode) => void;

type Props = { createObservation: AddFood; disabled: boolean };

/** A tile for each category of foods, which adds one serving with a press. */
export const ServingsGrid = memo(function ServingsGrid({ createObservation, disabled }: Props) {
  const { data, loading, refetch } = useSearchCodingsQueryQuery({
    variables: SEARCH_NUTRITION_VARS,
    // Looks for new categories whenever the screen opens.
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: { noBatch: true },
  });
  if (!data && loading) return <Spinner testID="gridLoading" style={styles.loading} />;
  // The failure comes back with the result.
  if (!data) return <LoadFailure isPart onRetry={() => void refetch().catch(() => undefined)} />;

  const categories = (data.searchCodings?.edges ?? []).map(({ node }) => ({ title: node.display ?? '', node }));
  return (
    <>
      {disabled && <P1 style={styles.closed}>{passTimeToEditEntryMessage}</P1>}
      <HorizontalTileList>
        {quickAddOrder(categories, quickAddPositions).map(({ title: name, node }) => {
          const title = getInternationalizedTitleByType(name);
          return (
            <TileGraphic
              key={node.code}
              title={t('d23f2d0b977bad20ab96d2aba6d44432', { defaultValue: '+ {{title}}', title })}
              accessibilityLabel={t('4e6b1171173523974359b5961c13ccaa', { defaultValue: 'Quick Add {{title}}', title })}
              imageUrl={imgWithName[name]}
              onPress={() => createObservation(defaultServings, node)}
              disabled={disabled}
            />
          );
        })}
      </HorizontalTileList>
    </>
  );
});

const styles = StyleSheet.create({
  loading: { height: 120 },
  closed: { color: AppColors.subtitleGray, textAlign: 'center', paddingHorizontal: ZQSpacing.l },
});
