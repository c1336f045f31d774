import { intl } from '@/common/social-ui/intl';
import { showAlert } from '@/platform/views/dialogs';

/** Links in user content can lead anywhere, so the user confirms the URL first. */
export function askBeforeFollowing(href: string, follow: () => void) {
  showAlert(
    intl.formatMessage({ id: 'fKSzyJ', defaultMessage: 'Are you sure you want to follow this link?' }),
    intl.formatMessage({ id: 'R+N/Do', defaultMessage: 'Links to {href}' }, { href }),
    [
      {
        text: intl.formatMessage({ id: 'a5msuh', defaultMessage: 'Yes' }),
        style: 'destructive',
        onPress: follow,
      },
      { text: intl.formatMessage({ id: 'oUWADl', defaultMessage: 'No' }) },
    ],
  );
}
