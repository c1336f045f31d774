/*
 * Gives the generic button a white face with border and text in the primary colour. The caller's
 * styles come last and so win over these.
 */
import { Touchable } from '@/common/buttons';
import { type ButtonProps, GenericButton, makeStyles } from '../theme';

export function OutlinedButton({ buttonStyle, textStyle, ...props }: ButtonProps) {
  const styles = useStyles();
  return (
    <GenericButton
      {...props}
      multiLine
      TouchableComponent={Touchable}
      buttonStyle={[styles.button, buttonStyle]}
      textStyle={[styles.text, textStyle]}
    />
  );
}

const useStyles = makeStyles(({ palette }) => ({
  button: { backgroundColor: 'white', borderWidth: 1, borderColor: palette.primary.main },
  text: { color: palette.primary.main },
}));
