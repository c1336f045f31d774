import { type ReactNode, useCallback, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { StickyFooter, ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { KeyboardAvoidingScroll } from '@/common/inputs';
import { Spinner } from '@/common/loading';
import { useScreenNavigation } from '@/common/navigation';
import { AppColors, Padding } from '@/common/theme';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { hasNonNullFields } from '../../model/circleFields';
import { type CirclePreview, circlesAboutRoute } from '../../routes';
import { useCircleImageUpload } from '../upload/useCircleImageUpload';
import { CircleFormHeader } from './CircleFormHeader';
import {
  CircleFormDescriptionRow,
  CircleFormFeeRow,
  CircleFormFocusRow,
  CircleFormPrivacyRow,
  CircleFormRestrictionsRow,
  CircleFormSettingsRow,
} from './CircleFormRows';
import {
  type CircleFormState,
  type CircleToEdit,
  createFormState,
  isComplete,
  isUpdated,
  newPhoto,
} from './circleFormState';
import { circlePreview } from './circlePreview';

type Props = {
  /** The title of the save button. */
  actionTitle: string;
  /** Without it, the form creates a circle. */
  circleToEdit?: CircleToEdit;
  /** The owner in the preview of a new circle. */
  creator?: CirclePreview['owner'];
  /** The circle that is created charges a monthly fee. */
  isPaid?: boolean;
  /** `opened` is what the form started from. Resolves with the circle's id, or with nothing if it wasn't saved. */
  handleSave: (state: CircleFormState, opened: CircleFormState) => Promise<string | undefined>;
  isSaving: boolean;
  /** Shown below the form's own rows. */
  children?: ReactNode;
};

/** Creates or edits a circle. `handleSave` saves everything except a new photo, which the form uploads afterwards. */
export function CircleForm({ actionTitle, creator, isPaid = false, handleSave, children, ...props }: Props) {
  const navigation = useScreenNavigation();
  // The circle as it was when the form opened. The cached one can change, for example when an admin is removed.
  const [circle] = useState(props.circleToEdit);
  const [state, setState] = useState(() => createFormState(circle));
  const [isNameFocused, setIsNameFocused] = useState(false);
  // Disables the save button after a success. If another screen was in front at that moment, the form stays open.
  const [isSaved, setIsSaved] = useState(false);
  const { upload, isUploading } = useCircleImageUpload();

  const change = useCallback(
    (changes: Partial<CircleFormState>) => setState((current) => ({ ...current, ...changes })),
    [],
  );

  async function save() {
    Keyboard.dismiss();
    const id = await handleSave(state, createFormState(circle));
    if (!id) return;
    setIsSaved(true);
    const photo = newPhoto(state, circle);
    if (photo) await upload(id, photo);
  }

  function preview(owner: CirclePreview['owner']) {
    Keyboard.dismiss();
    navigation.push(...circlesAboutRoute({ circlePreview: circlePreview(state, owner) }));
  }

  const isBusy = props.isSaving || isUploading;
  const canSave =
    !isBusy &&
    !isSaved &&
    !isNameFocused &&
    isUpdated(state, circle) &&
    isComplete(state) &&
    (!isPaid || state.subscriptionFeeCents > 0);
  const { isPublic, restrictions } = state;

  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
      <KeyboardAvoidingScroll>
        <CircleFormHeader
          name={state.name}
          image={state.image}
          onChange={change}
          isNameFocused={isNameFocused}
          onNameFocusChange={setIsNameFocused}
        />
        <CircleFormPrivacyRow
          isPublic={isPublic}
          restrictions={restrictions}
          canChange={!circle && !isPaid}
          onChange={change}
        />
        {(isPaid || Boolean(circle?.subscription?.fee)) && (
          <CircleFormFeeRow
            subscriptionFeeCents={state.subscriptionFeeCents}
            readOnly={Boolean(circle)}
            onChange={change}
          />
        )}
        <CircleFormFocusRow topicFocus={state.topicFocus} onChange={change} />
        <CircleFormDescriptionRow description={state.description} onChange={change} />
        {(!circle || hasNonNullFields(restrictions)) && (
          <CircleFormRestrictionsRow
            restrictions={restrictions}
            isPublic={isPublic}
            readOnly={Boolean(circle)}
            onChange={change}
          />
        )}
        <CircleFormSettingsRow forumSettings={state.forumSettings} isNew={!circle} onChange={change} />
        {children}
        {creator && (
          <View style={styles.preview}>
            <ZQButton
              type={ZQButtonType.outlined}
              size={ZQButtonSize.lg}
              title={t('Preview')}
              accessibilityLabel={t('Preview Circle')}
              disabled={isBusy}
              onPress={() => preview(creator)}
            />
          </View>
        )}
      </KeyboardAvoidingScroll>
      {isBusy && <Spinner style={StyleSheet.absoluteFill} />}
      <StickyFooter
        title={actionTitle}
        disabled={!canSave}
        isLoading={isBusy}
        onPress={() => void save().catch(errorClient.notify)}
        testID="saveCircle"
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  preview: { padding: Padding.large },
});
