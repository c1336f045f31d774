import { useTranslation } from '../../widget/text';
import { makeStyles } from '../../widget/theme';
import { TextLink } from '../TextLink';

/** Opens the page of a call that the user has booked. */
export function JoinCallLink({ href }: { href: string }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <TextLink href={href} style={styles.link}>
      {t('joinCall', { defaultValue: 'Join Call' })}
    </TextLink>
  );
}

const useStyles = makeStyles(({ typography }) => ({
  link: { ...typography.subtitle, textAlign: 'center' },
}));
