/*
 * A validated text input with its label, an optional unit and a pencil at the end.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import { ValidatedTextInput, type ValidatedTextInputProps } from '@/common/inputs';
import { AppColors, P1 } from '@/common/theme';
import { t } from '@/core/i18n';

/**
 * The omitted props are set by the component itself. The others are spread last, so a caller can
 * replace the accessibility label.
 */
type Props = Omit<ValidatedTextInputProps, 'label' | 'validate' | 'error' | 'endAdornment'> & {
  labelTop: string;
  /** The unit of the value. */
  suffixText?: string;
  /**
   * Without this the message stays hidden, so a form can pass it before it should show.
   */
  showError?: boolean;
  errorMessage?: string;
};

export const EditTextInput = ({ labelTop, suffixText, showError, errorMessage, ...input }: Props) => (
  <ValidatedTextInput
    label={labelTop}
    accessibilityLabel={t('aaa65ec7c812955d2bbfe8262fc24e98', { defaultValue: 'Input {{label}}', label: labelTop })}
    error={showError ? errorMessage : undefined}
    endAdornment={
      <>
        {suffixText ? <P1>{suffixText}</P1> : null}
        <Pencil size={16} color={AppColors.text.light} />
      </>
    }
    {...input}
  />
);
