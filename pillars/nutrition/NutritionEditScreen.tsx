/*
 * Edits the servings and the food of one nutrition entry. The servings come from useEditServings
 * and the catalogue from useFoodTree, and both meet in updateWithFood, which the save button
 * calls. The two are independent, so the stepper works while the foods are still loading or have
 * failed to load.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Spinner } from '@/common/loading';
import type { ScreenProps } from '@/common/navigation';
import { LoadFailure } from '@/common/states';
import { AppColors, NutritionPillarTheme, withThemeProvider } from '@/common/theme';
import { t } from '@/core/i18n';
import { codingInputFromLeaf } from '@/graphql/coding';
import { useSaveButton } from '../entries/editHeader';
import type { EditNutritionParams } from '../routes';
import { PillarSection } from '../sections/PillarSection';
import { FoodChoice } from './FoodChoice';
import { addToNutritionRecents } from './nutritionRecents';
import { ServingsStepper } from './ServingsStepper';
import { useEditServings } from './useEditServings';
import { useFoodTree } from './useFoodTree';

type Props = ScreenProps<EditNutritionParams>;

function NutritionEditScreen(props: Props) {
  // Without an item in the route's parameters nothing is rendered. The check sits outside Editor
  // because hooks can't be called conditionally, and those in Editor need an item.
  const { selectedItem } = props.route.params ?? {};
  return selectedItem ? <Editor {...props} selectedItem={selectedItem} /> : null;
}

function Editor({ selectedItem, navigation, route }: Props & Pick<EditNutritionParams, 'selectedItem'>) {
  const { servings, add, subtract, update, remove } = useEditServings(selectedItem.object);
  const foods = useFoodTree(selectedItem.code);

  async function updateWithFood() {
    // Until the catalogue is ready, or while nothing is selected in it, there is no food. The
    // update then receives undefined in place of a coding, and the servings can still be saved.
    const food = foods.kind === 'ready' ? foods.tree.selectedNode : undefined;
    const isChanged = await update(food && codingInputFromLeaf(food.node));
    // Only foods below a category are worth remembering, because the pillar's screen always has a tile for each
    // category.
    if (isChanged && food?.parent) await addToNutritionRecents(food.node);
    // The save button gets the outcome of the update itself, but only after the recent foods have
    // been written.
    return isChanged;
  }
  // Zero servings are reported as empty, and remove is passed along with update so that the button
  // has both actions at hand.
  useSaveButton({ navigation, route }, { isEmpty: servings === 0, remove, update: updateWithFood });

  return (
    <ScrollView keyboardDismissMode="on-drag" style={styles.screen}>
      <PillarSection>
        <ServingsStepper units={servings} quantifier={t('Servings')} onAddPress={add} onSubtractPress={subtract} />
      </PillarSection>
      {foods.kind === 'loading' && <Spinner style={styles.loading} />}
      {foods.kind === 'failed' && <LoadFailure isPart onRetry={foods.retry} />}
      {foods.kind === 'ready' && <FoodChoice tree={foods.tree} original={selectedItem} onSelect={foods.select} />}
    </ScrollView>
  );
}

export default withThemeProvider(NutritionPillarTheme)(NutritionEditScreen);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  loading: { padding: 40 },
});
