/*
 * Arranges the picture and username above the fields in a page that scrolls clear of the keyboard.
 * It holds no state, so the real form and its loading placeholder can share it and line up.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAvoidingScroll } from '@/common/inputs';
import { Spinner } from '@/common/loading';
import { AppColors, Margin } from '@/common/theme';

type Props = {
  picture: ReactNode;
  username: ReactNode;
  /** The fields of the form. */
  children: ReactNode;
  /**
   * Optional, because the loading placeholder never saves.
   */
  isSaving?: boolean;
};

/**
 * The spinner comes after the scroll view and outside it, so it is drawn on top of the page and
 * isn't faded with the content.
 */
export const EditProfileLayout = ({ picture, username, children, isSaving = false }: Props) => (
  <View testID="edit-profile-screen-container" style={styles.page}>
    <KeyboardAvoidingScroll style={isSaving && styles.faded}>
      <View style={styles.top}>
        {picture}
        {username}
      </View>
      <View style={styles.fields}>{children}</View>
    </KeyboardAvoidingScroll>
    {isSaving && <Spinner style={StyleSheet.absoluteFill} />}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.backgroundLightGray },
  faded: { opacity: 0.4 },
  top: { alignItems: 'center', gap: Margin.half, padding: Margin.large },
  fields: { flexGrow: 1, gap: Margin.large, padding: Margin.large, backgroundColor: AppColors.white },
});
