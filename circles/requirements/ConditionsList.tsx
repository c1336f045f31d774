/*
 * Shows a circle's joining requirements as rows, in the order of conditionConfigs. A config takes
 * the current values and dispatch, and gives back the field to show and the route to push when the
 * row is pressed. The list keeps no state of its own, so a change appears once the parent passes
 * new conditions.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldBase } from '@/common/fields';
import { Divider } from '@/common/lists';
import { pushAction, useScreenNavigation } from '@/common/navigation';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import type { ProfilePatient } from '@/graphql/profile';
import { type ConditionAction, getCircleRestrictionsCount, type RestrictionValues } from '../model/restrictions';
import { conditionConfigs } from './conditionConfigs';
import { meetsCondition } from './eligibility';

type Props = {
  conditions: RestrictionValues;
  dispatch?: (action: ConditionAction) => void;
  readOnly?: boolean;
  /** Lists only the requirements that the circle has. */
  hideUnset?: boolean;
  /** In a read-only list, marks the requirements that this patient doesn't meet. */
  patient?: ProfilePatient | null;
};

/**
 * One shared function keeps the default dispatch the same between renders.
 */
const ignore = () => {};

/** The requirements for joining a circle. */
export function ConditionsList({ conditions, dispatch = ignore, readOnly = false, hideUnset = false, patient }: Props) {
  const navigation = useScreenNavigation();
  // One moment for the whole list, so that the rows are judged against the same time.
  const now = new Date();
  // A list without entries counts 0, so hideUnset leaves its row out just like that of a cleared
  // requirement.
  return conditionConfigs
    .filter(({ key }) => !hideUnset || getCircleRestrictionsCount({ [key]: conditions[key] }) > 0)
    .map(({ key, getConfig }) => {
      const { field, route } = getConfig(conditions, dispatch);
      // An editable list, or one without a patient, marks nothing, as the check isn't run.
      const isUnmet = readOnly && patient && !meetsCondition(key, conditions, patient, now);
      return (
        <Fragment key={key}>
          <View
            role={isUnmet ? 'group' : undefined}
            aria-label={isUnmet ? t('You don’t meet this requirement') : undefined}
          >
            <FieldBase
              field={field}
              hideActions={readOnly}
              onPress={() => navigation.dispatch(pushAction(...route))}
              cellContainerStyles={isUnmet && styles.unmet}
              testID={field.title}
            />
          </View>
          <Divider />
        </Fragment>
      );
    });
}

const styles = StyleSheet.create({ unmet: { backgroundColor: AppColors.incompleteData } });
