/*
 * Builds the question that readers get when they try something that only circle members may do.
 * The returned function shows the dialog, and its "Yes!" button starts the join with the circle
 * and cache update that the caller passed in.
 */
import { useJoinPublicCircle } from '@/circles';
import { useIntl } from '@/common/social-ui/intl';
import { showAlert } from '@/platform/views/dialogs';
import type { InCircle } from '../../queries/postTypes';

export function useJoinCircleCTA(
  circle: InCircle['circle'],
  updateCacheOnJoinCircle: InCircle['updateCacheOnJoinCircle'],
) {
  const { formatMessage } = useIntl();
  const [join] = useJoinPublicCircle(updateCacheOnJoinCircle);
  const joinCircleAlert = () =>
    showAlert(
      formatMessage({ id: 'tJjv6/', defaultMessage: 'Want to join this circle?' }),
      formatMessage({
        id: 'hyjPrv',
        defaultMessage: "In order to post, add comments or share reactions you'll need to join.",
      }),
      [
        { text: formatMessage({ id: 'SORGI5', defaultMessage: 'Not Now' }), style: 'cancel' },
        {
          text: formatMessage({ id: 'TsVJdy', defaultMessage: 'Yes!' }),
          // Joins only if the circle is loaded and its object has a `restrictions` field.
          // Otherwise the button just closes the dialog.
          onPress: () => circle && 'restrictions' in circle && void join(circle),
        },
      ],
    );
  return { joinCircleAlert };
}
