/*
 * Lets the user edit the joining requirements of a circle. The route's values seed a local
 * reducer, the rows change it through dispatch, and the save button in the header passes the
 * result to onSave and closes the screen. Leaving in another way drops the edits, as nothing else
 * hands them out.
 */
import { useEffect, useLayoutEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { HeaderButtons, Item } from '@/common/headers';
import { useStableCallback } from '@/common/helpers';
import { Divider } from '@/common/lists';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { AppColors, Padding, Subtitle1 } from '@/common/theme';
import { t } from '@/core/i18n';
import { showAlert } from '@/platform/views/dialogs';
import { useRestrictedConditions } from '../model/restrictions';
import type { RestrictedCircleConditionsParams } from '../routes';
import { ConditionsList } from './ConditionsList';

/** Edits a copy of the requirements and hands it back when the user saves. */
export default function RestrictedCircleConditionsScreen({
  navigation,
  route,
}: ScreenProps<RestrictedCircleConditionsParams>) {
  const { currentValues, showWarningMessage, onSave } = route.params ?? {};
  // Read on the first render, so new route parameters don't overwrite edits in progress. Missing
  // values start from the empty state.
  const [conditions, dispatch] = useRestrictedConditions(currentValues);

  const save = useStableCallback(() => {
    // Cleared requirements are still present as keys with undefined, which the receiver has to
    // expect.
    onSave?.(conditions);
    closeScreen(navigation, route);
  });
  // A layout effect runs before the screen is painted, so the button is set from the start. It
  // depends on save, and an identity that changed with the edits would set the header again each
  // time.
  useLayoutEffect(() => {
    const headerRight = () => (
      <HeaderButtons>
        <Item type="save" onPress={save} testID="saveRestrictedCircleConditions" />
      </HeaderButtons>
    );
    navigation.setOptions({ headerRight });
  }, [navigation, save]);

  // Runs after the first render and when the flag changes, so edits don't bring the alert back.
  useEffect(() => {
    if (showWarningMessage)
      showAlert(
        t('Please Note'),
        t(
          'You can only adjust eligibility requirements during Circle creation. Once your Circle has been created you cannot change requirements.',
        ),
      );
  }, [showWarningMessage]);

  return (
    <ScrollView style={styles.screen}>
      <Subtitle1 role="heading" aria-level={2} style={styles.heading}>
        {t('Select the requirements to join')}
      </Subtitle1>
      <Divider />
      <ConditionsList conditions={conditions} dispatch={dispatch} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  heading: { color: AppColors.text.disabled, padding: Padding.standard },
});
