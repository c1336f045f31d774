import { memo, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { P1, Padding, SectionSubHeader, ZQSpacing } from '@/common/theme';
import { t } from '@/core/i18n';
import { showAlert } from '@/platform/views/dialogs';
import { CircleDescription } from '../../about/CircleDescription';
import { CircleFocusList } from '../../about/CircleFocusList';
import { formatCircleFee } from '../../about/circleFee';
import { useCircleDescriptionRoute } from '../../about/useCircleDescriptionRoute';
import { useCircleFocusRoute } from '../../about/useCircleFocusRoute';
import { hasNonNullFields } from '../../header/circleFields';
import type { RestrictionAction } from '../../membership/restrictions';
import { circleSettingsRoute } from '../../routes';
import { usePushOnce } from '../../usePushOnce';
import { useCircleSubscriptionFeeRoute } from '../payments/useCircleSubscriptionFeeRoute';
import { ConditionsList } from '../requirements/ConditionsList';
import { useRestrictionsRoute } from '../requirements/useRestrictionsRoute';
import { CircleSettingsList } from '../settings/CircleSettingsList';
import { CircleFormRow } from './CircleFormRow';
import type { CircleFormState } from './circleFormState';
import { TwoOptionToggle } from './TwoOptionToggle';

// Each row is memoised and gets only its own value, so that typing the name re-renders none of them.

type Change = { onChange: (changes: Partial<CircleFormState>) => void };

/** Requirements are for public circles only. */
const showRestrictionsAlert = () =>
  showAlert(
    t('ee5c29d10bd7fb7ca61fb470bb9e56b3', { defaultValue: 'Please Note' }),
    t('cfe82cfeafe93c095875fd26af60f882', {
      defaultValue:
        'We do not support Circles that require specific conditions to be Private. If you’d like to make requirements for your members to join, you must change your settings to Public.',
    }),
  );

type PrivacyProps = Change & Pick<CircleFormState, 'isPublic' | 'restrictions'> & { canChange: boolean };

export const CircleFormPrivacyRow = memo(({ isPublic, restrictions, canChange, onChange }: PrivacyProps) => {
  function change(value: boolean) {
    if (hasNonNullFields(restrictions)) return showRestrictionsAlert();
    Keyboard.dismiss();
    onChange({ isPublic: value });
  }
  return (
    <View style={styles.privacy}>
      {canChange && (
        <TwoOptionToggle
          value={isPublic}
          onValueChange={change}
          labels={{
            on: t('3d067bedfe2f4677470dd6ccf64d05ed', { defaultValue: 'Public' }),
            off: t('47f9082fc380ca62d531096aa1d110f1', { defaultValue: 'Private' }),
          }}
          accessibilityLabel={t('3d067bedfe2f4677470dd6ccf64d05ed', { defaultValue: 'Public' })}
          testID="circle_privacy_toggle"
        />
      )}
      <SectionSubHeader style={styles.privacyText}>
        {isPublic
          ? t('c243e26879a0522a5aba7a5a712f1f4a', { defaultValue: 'Anyone can view this Circle' })
          : t('83ead347330c26ffbff3c5c40d690729', { defaultValue: 'Only members can view this Circle' })}
      </SectionSubHeader>
    </View>
  );
});

type FeeProps = Change & Pick<CircleFormState, 'subscriptionFeeCents'> & { readOnly: boolean };

export const CircleFormFeeRow = memo(({ subscriptionFeeCents, readOnly, onChange }: FeeProps) => {
  const openFee = useCircleSubscriptionFeeRoute({
    subscriptionFeeCents,
    onSave: (cents) => onChange({ subscriptionFeeCents: cents }),
  });
  return (
    <CircleFormRow
      text={t('8f3cf2fc4ceeebbe3512d5b79c7227d4', { defaultValue: 'Monthly Subscription Fee' })}
      required
      disabled={readOnly}
      onPress={openFee}
    >
      {subscriptionFeeCents ? <P1>{formatCircleFee(subscriptionFeeCents)}</P1> : null}
    </CircleFormRow>
  );
});

export const CircleFormFocusRow = memo(({ topicFocus, onChange }: Change & Pick<CircleFormState, 'topicFocus'>) => {
  const openFocus = useCircleFocusRoute({
    value: topicFocus ?? [],
    onSave: (topics) => onChange({ topicFocus: topics }),
    onClear: () => onChange({ topicFocus: null }),
  });
  return (
    <CircleFormRow text={t('f82bc4271f7361a682588eef26245988', { defaultValue: 'Circle Focus' })} onPress={openFocus}>
      {topicFocus?.length ? <CircleFocusList circleFocuses={topicFocus} /> : null}
    </CircleFormRow>
  );
});

type DescriptionProps = Change & Pick<CircleFormState, 'description'>;

export const CircleFormDescriptionRow = memo(({ description, onChange }: DescriptionProps) => {
  const openDescription = useCircleDescriptionRoute({
    description,
    onSave: (text) => onChange({ description: text.trim() }),
  });
  return (
    <CircleFormRow
      text={t('describe-your-circle-label', { defaultValue: 'Describe your Circle' })}
      required
      onPress={openDescription}
      testID="circleDescriptionPreview"
    >
      {description ? <CircleDescription description={description} /> : null}
    </CircleFormRow>
  );
});

type RestrictionsProps = Pick<CircleFormState, 'restrictions' | 'isPublic'> & {
  dispatch: (action: RestrictionAction) => void;
  readOnly: boolean;
};

export const CircleFormRestrictionsRow = memo(({ restrictions, isPublic, dispatch, readOnly }: RestrictionsProps) => {
  const openRestrictions = useRestrictionsRoute({ restrictions, onChange: dispatch });
  return (
    <CircleFormRow
      text={
        readOnly
          ? t('ac07b366fc82dedc5468251224a53539', { defaultValue: 'Requirements to join' })
          : t('4308824cb8f8187226b43b813fff3dc0', {
              defaultValue: 'Are there any requirements to be eligible to join this Circle?',
            })
      }
      disabled={readOnly}
      onPress={isPublic ? openRestrictions : showRestrictionsAlert}
      dividedList
    >
      {hasNonNullFields(restrictions) && (
        <ConditionsList conditions={restrictions} dispatch={dispatch} hideUnset readOnly={readOnly} />
      )}
    </CircleFormRow>
  );
});

type SettingsProps = Change & Pick<CircleFormState, 'forumSettings'> & { isNew: boolean };

export const CircleFormSettingsRow = memo(({ forumSettings, isNew, onChange }: SettingsProps) => {
  // The settings of a new circle are the defaults, which are worth showing only once the user has looked at them.
  const [isListHidden, setIsListHidden] = useState(isNew);
  const setState = (values: CircleFormState['forumSettings']) => onChange({ forumSettings: values });
  const openSettings = usePushOnce(circleSettingsRoute({ initState: forumSettings, setState }), 1000);
  return (
    <CircleFormRow
      text={t('circle-settings-header-title', { defaultValue: 'Circle Settings' })}
      onPress={() => {
        openSettings();
        setIsListHidden(false);
      }}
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
