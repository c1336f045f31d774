/*
 * Draws a `Button` with a white face and an outline in the primary colour, filled with the hover
 * colour while it is pressed.
 */
import { useState } from 'react';
import { Button, type ButtonProps } from './Button';
import { makeStyles } from './ThemeProvider';

export function OutlinedButton({ buttonStyle, textStyle, ...props }: ButtonProps) {
  const styles = useStyles();
  const [isPressed, setIsPressed] = useState(false);
  // The pressed style comes last, so that it shows even over a background from the caller's
  // `buttonStyle`.
  return (
    <Button
      {...props}
      multiLine
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      buttonStyle={[styles.button, buttonStyle, isPressed && styles.pressed]}
      textStyle={[styles.text, textStyle]}
    />
  );
}

const useStyles = makeStyles(({ palette }) => ({
  button: { backgroundColor: 'white', borderWidth: 1, borderColor: palette.primary.main },
  pressed: { backgroundColor: palette.primary.hover },
  text: { color: palette.primary.main },
}));
