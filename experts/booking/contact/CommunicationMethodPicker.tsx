/*
 * Shows two options side by side as a radio group, for pointer and screen reader alike. It keeps
 * no selection of its own: the parent passes the current method in, and a press on the other
 * option reports back through the callback. The highlight moves once the parent passes the new
 * method.
 */
import { Text, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { Phone, Video } from '../../widget/display';
import { useTranslation } from '../../widget/text';
import { makeStyles, useTheme } from '../../widget/theme';

type Method = 'Video' | 'Phone';

type Props = { currentMethod: Method; onChange: (method: Method) => void };

/** Switches between video and phone. */
export function CommunicationMethodPicker({ currentMethod, onChange }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { palette } = useTheme();
  // Kept as constants so that each method has its literal type and fits the callback. The visible
  // text is short; the label tells a screen reader what the choice does.
  const options = [
    {
      method: 'Video',
      Icon: Video,
      text: t('Video', { defaultValue: 'Video' }),
      label: t('connectByVideo', { defaultValue: 'Connect by video' }),
    },
    {
      method: 'Phone',
      Icon: Phone,
      text: t('phone', { defaultValue: 'Phone' }),
      label: t('connectByPhone', { defaultValue: 'Connect by phone' }),
    },
  ] as const;
  return (
    <View
      role="radiogroup"
      accessibilityLabel={t('chooseYourPreferredMethodOfCommunication', {
        defaultValue: 'Choose your preferred method of communication',
      })}
      style={styles.row}
    >
      {options.map(({ method, Icon, text, label }) => {
        // A press on the selected option must do nothing. The contact step's handler ignores the
        // method it is given and just flips the medium, so with Phone selected, a second press on
        // Phone would switch to video.
        const isSelected = method === currentMethod;
        return (
          <Touchable
            key={method}
            accessibilityRole="radio"
            accessibilityLabel={label}
            aria-checked={isSelected}
            onPress={() => !isSelected && onChange(method)}
            style={[styles.option, isSelected && styles.selected]}
          >
            <Icon color={isSelected ? palette.primary[300] : 'white'} />
            <Text style={styles.text}>{text}</Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const useStyles = makeStyles(({ palette, spacing, typography }) => ({
  row: { flexDirection: 'row', borderRadius: 10, backgroundColor: palette.grey[700] },
  option: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
    minHeight: 44,
    borderRadius: 10,
  },
  selected: { backgroundColor: palette.grey[900] },
  text: { ...typography.h6, color: 'white' },
}));
