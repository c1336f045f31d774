/*
 * Shows the circle's picture with a camera button and the name input on it, and a counter and a
 * hint below. Name, image and focus flag all belong to the parent, and this code only reports
 * changes to them. Typing reports the raw text and leaving the input reports the trimmed one, so
 * the name is final only after the blur. The parent keeps its save button disabled until then.
 */
import { type Ref, useRef } from 'react';
import { type BlurEvent, Image, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { MediumIconButton, Touchable } from '@/common/buttons';
import { CommonImages } from '@/common/images';
import { CharacterCounter, useBlurWithKeyboard } from '@/common/inputs';
import { AppColors, B2, Margin, Padding, textStyles } from '@/common/theme';
import { t } from '@/core/i18n';
import { useRenderedHandler } from '@/platform/views/renderedHandler';
import { CircleImage } from '../../about/CircleImage';
import { choosePhoto } from './choosePhoto';
import type { CircleFormState } from './circleFormState';
import { NAME_MAX_LENGTH } from './textLimits';

type Props = Pick<CircleFormState, 'name' | 'image'> & {
  onChange: (changes: Partial<CircleFormState>) => void;
  isNameFocused: boolean;
  onNameFocusChange: (isFocused: boolean) => void;
};

/** The circle's picture, with its name on it. */
export function CircleFormHeader({ name, image, onChange, isNameFocused, onNameFocusChange }: Props) {
  // Shared by the hint, which focuses the input, and the photo choice, which blurs it.
  const input = useRef<TextInput>(null);
  useBlurWithKeyboard(input);

  // The photo only enters the form's state here, as a local URI; the form uploads it after the
  // circle has been saved. A cancelled choice gives no URI and leaves the image as it was.
  async function changePhoto() {
    const uri = await choosePhoto();
    // Runs even if no photo was chosen. If the name was being edited, this ends it, which also
    // trims the name.
    input.current?.blur();
    if (uri) onChange({ image: { uri } });
  }

  // Trimming has to wait for the blur: done while typing, it would remove the space after "Lake"
  // before "Swimmers" could follow. A name of only spaces becomes empty, which the form treats as
  // incomplete.
  const leaveName = useRenderedHandler<BlurEvent>(() => {
    onNameFocusChange(false);
    onChange({ name: name.trim() });
  });

  // The hint needs an unfocused input and a name within the limit. It offers editing if there is a
  // name, and states the limit if the name is empty or only spaces.
  return (
    <>
      <View style={styles.picture}>
        <CircleImage circleImageUri={image} />
        <Image source={CommonImages.circles.overlay} resizeMode="stretch" style={styles.overlay} />
        <MediumIconButton
          accessibilityLabel={t('Choose a picture')}
          icon={CommonImages.buttons.camera}
          size={40}
          color={AppColors.white}
          onPress={() => void changePhoto()}
          style={styles.camera}
        />
        <View style={styles.name}>
          <Image source={CommonImages.buttons.zq.pencil} tintColor={AppColors.white} style={styles.pencil} />
          <NameInput
            ref={input}
            name={name}
            onChange={(name) => onChange({ name })}
            onFocus={() => onNameFocusChange(true)}
            onBlur={leaveName}
          />
        </View>
      </View>
      <View style={styles.hint}>
        <CharacterCounter stringValue={name} characterLimit={NAME_MAX_LENGTH} isEditing={isNameFocused} />
        {!isNameFocused && name.length <= NAME_MAX_LENGTH && (
          <Touchable onPress={() => input.current?.focus()}>
            <B2 style={styles.hintText}>{name.trim() ? t('Tap to edit') : t('Max count 25 characters')}</B2>
          </Touchable>
        )}
      </View>
    </>
  );
}

type InputProps = {
  ref: Ref<TextInput>;
  name: string;
  onChange: (name: string) => void;
  onFocus: () => void;
  onBlur: TextInputProps['onBlur'];
};

/**
 * `ref` is an ordinary prop here and reaches the `TextInput` through the spread, together with the
 * focus handlers.
 */
function NameInput({ name, onChange, ...props }: InputProps) {
  const placeholder = t('Add your Circle name');
  return (
    <TextInput
      {...props}
      value={name}
      onChangeText={onChange}
      accessibilityLabel={placeholder}
      placeholder={placeholder}
      placeholderTextColor={AppColors.white}
      maxLength={NAME_MAX_LENGTH}
      autoCapitalize="words"
      autoCorrect={false}
      spellCheck={false}
      testID="circle-name-input"
      style={styles.input}
    />
  );
}

/**
 * Sets both the icon's size and the indent of the hint, which keeps the hint in line with the
 * name.
 */
const pencilSize = 24;

const styles = StyleSheet.create({
  picture: { height: 240, justifyContent: 'flex-end' },
  overlay: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  camera: { position: 'absolute', end: Margin.standard, top: 98 },
  name: { flexDirection: 'row', alignItems: 'center', gap: Margin.half, padding: Padding.standard },
  pencil: { width: pencilSize, height: pencilSize },
  // In a browser, an input has a minimum width and wouldn't shrink without `minWidth`.
  input: { ...textStyles.bold, flex: 1, minWidth: 0, minHeight: 44, fontSize: 24, color: AppColors.white },
  // In line with the name.
  hint: { minHeight: 28, justifyContent: 'center', paddingStart: Padding.standard + pencilSize + Margin.half },
  hintText: { color: AppColors.text.gray },
});
