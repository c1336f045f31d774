import { useDisabledCircleSettingAlert } from '@/circles';
import { containsLink } from '@/common/markdown';
import { useIntl } from '@/common/social-ui/intl';

/** Returns a check of whether a text may be posted. It shows an alert if the text has a link that isn't allowed. */
export function useLinkCheck() {
  const { formatMessage } = useIntl();
  const showDisabledSetting = useDisabledCircleSettingAlert();

  return (text: string, mayLink: boolean | undefined) => {
    if (mayLink || !containsLink(text)) return true;
    const reason = formatMessage({
      id: 'aQkBiC',
      defaultMessage:
        'The Circle settings do not permit members to post links. Please remove the link in order to post.',
    });
    showDisabledSetting(
      formatMessage({ id: 'GqPnw5', defaultMessage: "Looks like you've added a link" }),
      `\n${reason}\n`,
    );
    return false;
  };
}
