import { Button, type ButtonProps } from './Button';
import { makeStyles } from './ThemeProvider';

export function OutlinedButton({ buttonStyle, textStyle, ...props }: ButtonProps) {
  const styles = useStyles();
  return (
    <Button {...props} multiLine buttonStyle={[styles.button, buttonStyle]} textStyle={[styles.text, textStyle]} />
  );
}

const useStyles = makeStyles(({ palette }) => ({
  button: { backgroundColor: 'white', borderWidth: 1, borderColor: palette.primary.main },
  text: { color: palette.primary.main },
}));
