/*
 * Edits the circle's location as free text. The text stays in local state until the user saves,
 * when it goes to `onSavePressed` and the screen closes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { Padding } from '@/common/theme';
import { t } from '@/core/i18n';
import { EditTextInput } from '../inputs/EditTextInput';
import { InputModalFormGroup, SupportMessage } from '../inputs/InputModalFormGroup';
import type { CircleInputParams } from '../routes';

export default function LocationInputScreen({ navigation, route }: ScreenProps<CircleInputParams<string>>) {
  // An unset location becomes an empty string, so the input has a string value from the first
  // render.
  const [text, setText] = useState(route.params?.currentValue ?? '');
  function save() {
    // Text is passed on as typed. An emptied field yields `''`, which `settingText` treats as
    // unset.
    route.params?.onSavePressed?.(text);
    closeScreen(navigation, route);
  }
  return (
    <InputModalFormGroup onSavePress={save}>
      <SupportMessage>{t('General location or geographical area')}</SupportMessage>
      <View style={styles.input}>
        <EditTextInput labelTop={t('Location')} autoFocus value={text} onChangeText={setText} />
      </View>
    </InputModalFormGroup>
  );
}

const styles = StyleSheet.create({ input: { paddingHorizontal: Padding.standard } });
