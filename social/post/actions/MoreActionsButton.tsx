/*
 * Renders the ellipsis button for more actions and leaves what happens on a press to its caller.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors } from '@/common/theme';
import { Touchable, type TouchableProps } from '@/platform/views/touchable';

/**
 * Only the press handler and the disabled state are accepted, so the label, role and touch area
 * stay the same for typed callers.
 */
export function MoreActionsButton(props: Pick<TouchableProps, 'onPress' | 'disabled'>) {
  const { formatMessage } = useIntl();
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={formatMessage({ id: 'UyLpjM', defaultMessage: 'Show more actions' })}
      hitSlop={{ top: 10, left: 10, right: 10, bottom: 15 }}
      {...props}
    >
      <Ellipsis size={22} color={AppColors.borderGray} />
    </Touchable>
  );
}
