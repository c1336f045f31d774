/*
 * Edits a circle's description as a local draft and hands it to the caller's `onSave` when the
 * user presses Save. Each keystroke updates the draft, the draft decides whether saving is
 * allowed, and a layout effect puts a matching button into the header. Leaving the screen in
 * another way drops the draft, since nothing else passes it on.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { HeaderButtons, Item } from '@/common/headers';
import { useStableCallback } from '@/common/helpers';
import { CharacterCounter, KeyboardAvoidingScroll } from '@/common/inputs';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { AppColors, Margin, P1, Padding, textStyles } from '@/common/theme';
import { t } from '@/core/i18n';
import type { CircleDescriptionParams } from '../../routes';
import { DESCRIPTION_MAX_LENGTH } from './textLimits';

export default function CircleDescriptionScreen({ navigation, route }: ScreenProps<CircleDescriptionParams>) {
  // The parameter only seeds the draft. Without parameters, the editor starts empty.
  const [description, setDescription] = useState(route.params?.description ?? '');
  // Only the count is trimmed, not the draft, or a space typed between two words would vanish at
  // once. Two spaces count as 0 and can't be saved.
  const { length } = description.trim();
  const canSave = length > 0 && length <= DESCRIPTION_MAX_LENGTH;

  // The draft goes out as typed; the form's description row trims it before storing it.
  const save = useStableCallback(() => {
    route.params?.onSave?.(description);
    closeScreen(navigation, route);
  });
  // A layout effect sets the button before the screen is painted. It depends on `canSave` and not
  // on the text, so going from "Tea" to "Teas" doesn't by itself set the header again.
  useLayoutEffect(() => {
    const headerRight = () => (
      <HeaderButtons>
        <Item
          title={t('save-action-button', { defaultValue: 'Save' })}
          disabled={!canSave}
          onPress={save}
          testID="header-save-button"
        />
      </HeaderButtons>
    );
    navigation.setOptions({ headerRight });
  }, [navigation, canSave, save]);

  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
      <KeyboardAvoidingScroll testID="circle-description-screen" contentContainerStyle={styles.content}>
        <TextInput
          multiline
          autoFocus
          autoCapitalize="sentences"
          accessibilityLabel={t('describe-your-circle-label', { defaultValue: 'Describe your Circle' })}
          placeholder={t('circle-description-place-holder', {
            defaultValue: 'Tip: The description you provide will help users find and join your circle',
          })}
          placeholderTextColor={AppColors.text.light}
          value={description}
          onChangeText={setDescription}
          testID="circle-description-input"
          style={styles.input}
        />
        <P1>
          <Text style={styles.bold}>{t('note-title', { defaultValue: 'Note: ' })}</Text>
          {t('circle-description-warning', {
            defaultValue:
              'Norvale does not support dry fasting or behavior contributing to eating disorders. Circles promoting such activities will be banned.',
          })}
        </P1>
        <View style={styles.line} />
        <CharacterCounter
          stringValue={description}
          characterLimit={DESCRIPTION_MAX_LENGTH}
          isEditing
          countDown={false}
          style={styles.counter}
        />
      </KeyboardAvoidingScroll>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  content: { padding: Padding.standard, gap: Margin.medium },
  input: {
    ...textStyles.regular,
    ...textStyles.body,
    ...textStyles.dark,
    minHeight: 180,
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  bold: { fontWeight: 'bold' },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: AppColors.pillar.borderGray },
  counter: { alignSelf: 'flex-end' },
});
