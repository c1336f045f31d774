/*
 * Renders the rows of the circle form, which show its values and lead to the places where they are
 * changed. The form owns the state: a row gets its value and `onChange`, and reports a partial
 * update that the form merges in. Apart from the privacy toggle, the rows open a separate screen
 * and give it a callback through which the new value comes back. Privacy and requirements depend
 * on each other: a private circle can't be given requirements, and one with requirements can't
 * switch its privacy.
 */
import { memo, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useScreenNavigation } from '@/common/navigation';
import { P1, Padding, SectionSubHeader, ZQSpacing } from '@/common/theme';
import { t } from '@/core/i18n';
import { showAlert } from '@/platform/views/dialogs';
import { CircleDescription } from '../../about/CircleDescription';
import { CircleFocusList } from '../../about/CircleFocusList';
import { getPrivacyValues } from '../../about/CirclePrivacyType';
import { formatCircleFee } from '../../model/circleFee';
import { hasNonNullFields } from '../../model/circleFields';
import { reducer } from '../../model/restrictions';
import { ConditionsList } from '../../requirements/ConditionsList';
import {
  circleDescriptionRoute,
  circleSettingsRoute,
  circleSubscriptionFeeRoute,
  restrictedCircleConditionsRoute,
} from '../../routes';
import { CircleSettingsList } from '../../settings/CircleSettingsList';
import { CircleFormRow } from './CircleFormRow';
import { circleFocusRoute } from './circleFocusRoute';
import type { CircleFormState } from './circleFormState';
import { TwoOptionToggle } from './TwoOptionToggle';

// Each row is memoised and gets only its own value, so that typing the name re-renders none of them.

type Change = { onChange: (changes: Partial<CircleFormState>) => void };

/** Requirements are for public circles only. */
const showRestrictionsAlert = () =>
  showAlert(
    t('Please Note'),
    t(
      'We do not support Circles that require specific conditions to be Private. If you’d like to make requirements for your members to join, you must change your settings to Public.',
    ),
  );

/**
 * `canChange` is false for an existing circle and for a new paid one. The row then shows only the
 * description of the current type.
 */
type PrivacyProps = Change & Pick<CircleFormState, 'isPublic' | 'restrictions'> & { canChange: boolean };

export const CircleFormPrivacyRow = memo(({ isPublic, restrictions, canChange, onChange }: PrivacyProps) => {
  // While a requirement is set, the switch is refused in both directions. The toggle stays where
  // it is, because it shows `isPublic`, which hasn't changed.
  function change(value: boolean) {
    if (hasNonNullFields(restrictions)) return showRestrictionsAlert();
    // The toggle isn't inside a `CircleFormRow`, which would dismiss the keyboard, so that has to
    // happen here for the name to be trimmed.
    Keyboard.dismiss();
    onChange({ isPublic: value });
  }
  return (
    <View style={styles.privacy}>
      {canChange && (
        <TwoOptionToggle
          value={isPublic}
          onValueChange={change}
          labels={{ on: getPrivacyValues(true).value, off: getPrivacyValues(false).value }}
          accessibilityLabel={getPrivacyValues(true).value}
          testID="circle_privacy_toggle"
        />
      )}
      <SectionSubHeader style={styles.privacyText}>{getPrivacyValues(isPublic).description}</SectionSubHeader>
    </View>
  );
});

type FeeProps = Change & Pick<CircleFormState, 'subscriptionFeeCents'> & { readOnly: boolean };

/**
 * The fee is in cents. 0 means that none has been chosen: no amount is shown, and the form can't
 * save a paid circle yet.
 */
export const CircleFormFeeRow = memo(({ subscriptionFeeCents, readOnly, onChange }: FeeProps) => {
  const navigation = useScreenNavigation();
  const save = (cents: number) => onChange({ subscriptionFeeCents: cents });
  return (
    <CircleFormRow
      text={t('Monthly Subscription Fee')}
      required
      disabled={readOnly}
      onPress={() => navigation.push(...circleSubscriptionFeeRoute({ subscriptionFeeCents, onSave: save }))}
    >
      {subscriptionFeeCents ? <P1>{formatCircleFee(subscriptionFeeCents)}</P1> : null}
    </CircleFormRow>
  );
});

/**
 * Topics can be null or an empty list, and both show the label alone. The picker takes a list, so
 * null becomes an empty one.
 */
export const CircleFormFocusRow = memo(({ topicFocus, onChange }: Change & Pick<CircleFormState, 'topicFocus'>) => {
  const navigation = useScreenNavigation();
  const route = circleFocusRoute({
    value: topicFocus ?? [],
    onSave: (topics) => onChange({ topicFocus: topics }),
    // Stores null and not an empty list, because `isUpdated` compares topics by identity. For a
    // circle stored with null, clearing is then no change, while a new empty list would count as
    // one.
    onClear: () => onChange({ topicFocus: null }),
  });
  return (
    <CircleFormRow text={t('Circle Focus')} onPress={() => navigation.push(...route)}>
      {topicFocus?.length ? <CircleFocusList circleFocuses={topicFocus} /> : null}
    </CircleFormRow>
  );
});

type DescriptionProps = Change & Pick<CircleFormState, 'description'>;

export const CircleFormDescriptionRow = memo(({ description, onChange }: DescriptionProps) => {
  const navigation = useScreenNavigation();
  // The editor returns the text as typed but checks its trimmed length. Trimming here keeps
  // `isComplete` in agreement with it: 500 letters and a space arrive as 501 characters and are
  // stored as 500.
  const save = (text: string) => onChange({ description: text.trim() });
  return (
    <CircleFormRow
      text={t('describe-your-circle-label', { defaultValue: 'Describe your Circle' })}
      required
      onPress={() => navigation.push(...circleDescriptionRoute({ description, onSave: save }))}
      testID="circleDescriptionPreview"
    >
      {description ? <CircleDescription description={description} /> : null}
    </CircleFormRow>
  );
});

type RestrictionsProps = Change & Pick<CircleFormState, 'restrictions' | 'isPublic'> & { readOnly: boolean };

/**
 * Requirements can be changed in two ways that end in the same `save`: the editor returns a full
 * set of values, and an action from the list goes through `reducer` to produce one. With
 * `readOnly`, the row doesn't open and the list is passed the same flag.
 */
export const CircleFormRestrictionsRow = memo(({ restrictions, isPublic, readOnly, onChange }: RestrictionsProps) => {
  const navigation = useScreenNavigation();
  // Kept in the row, so the warning is requested again when a new form is opened.
  const [hasBeenWarned, setHasBeenWarned] = useState(false);
  const save = (values: CircleFormState['restrictions']) => onChange({ restrictions: values });
  function open() {
    // Returns before the flag is set, so a refused attempt doesn't use up the warning. It is still
    // requested at the first real opening.
    if (!isPublic) return showRestrictionsAlert();
    const params = { currentValues: restrictions, showWarningMessage: !hasBeenWarned, onSave: save };
    navigation.push(...restrictedCircleConditionsRoute(params));
    setHasBeenWarned(true);
  }
  return (
    <CircleFormRow
      text={readOnly ? t('Requirements to join') : t('Are there any requirements to be eligible to join this Circle?')}
      disabled={readOnly}
      onPress={open}
      dividedList
    >
      {hasNonNullFields(restrictions) && (
        <ConditionsList
          conditions={restrictions}
          dispatch={(action) => save(reducer(restrictions, action))}
          hideUnset
          readOnly={readOnly}
        />
      )}
    </CircleFormRow>
  );
});

type SettingsProps = Change & Pick<CircleFormState, 'forumSettings'> & { isNew: boolean };

export const CircleFormSettingsRow = memo(({ forumSettings, isNew, onChange }: SettingsProps) => {
  // A new circle starts with the default settings. Hide them until the user has opened the settings screen.
  const navigation = useScreenNavigation();
  const [isListHidden, setIsListHidden] = useState(isNew);
  // Replaces the form's whole settings object. Both the settings screen and the list in this row
  // write through it.
  const setState = (values: CircleFormState['forumSettings']) => onChange({ forumSettings: values });
  return (
    <CircleFormRow
      text={t('circle-settings-header-title', { defaultValue: 'Circle Settings' })}
      onPress={() => {
        navigation.push(...circleSettingsRoute({ initState: forumSettings, setState }));
        // Opening the screen is enough to reveal the list, even if the user changes nothing there.
        setIsListHidden(false);
      }}
      debounceTime={1000}
      dividedList
    >
      {!isListHidden && <CircleSettingsList forumSettings={forumSettings} setForumSettings={setState} />}
    </CircleFormRow>
  );
});

const styles = StyleSheet.create({
  privacy: { gap: Padding.half, paddingHorizontal: ZQSpacing.xlAlt, paddingVertical: Padding.medium },
  privacyText: { textAlign: 'center', textTransform: 'uppercase' },
});
