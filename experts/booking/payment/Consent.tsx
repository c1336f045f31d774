/*
 * Shows the terms of a booking and reports the user's consent to the parent, which holds it. If
 * the built-in wording applies and the type isn't `oem`, pressing the step's button is the
 * consent, so an effect reports it and no checkbox appears. Otherwise the user has to tick a
 * checkbox. Both variants hand a marked template to `runsOf`, which separates its links from the
 * plain text.
 */
import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { CheckboxMark } from '@/common/inputs';
import { useEnvironment } from '../../widget/client';
import { ConsentType } from '../../widget/consentType';
import { useTranslation } from '../../widget/text';
import { makeStyles, useTheme } from '../../widget/theme';
import { TextLink } from '../TextLink';
import { type LinkTarget, runsOf } from './linkTemplate';

const testIds = { consentRoot: 'consent-text-root' };

type Props = {
  /** The text of the step's button, which the default wording mentions. */
  buttonText: string;
  /**
   * Held by the parent, since its button depends on it too. No copy is kept here.
   */
  doesAgree: boolean;
  onDoesAgreeChange: (doesAgree: boolean) => void;
  type?: ConsentType;
  /** Replaces the built-in wordings. Its links are marked as in `TemplateLinkText`. */
  termsOfServiceText?: string | null;
  /**
   * Only used together with `termsOfServiceText`. It's a single URL, so each link in that text
   * leads to it, whatever its name.
   */
  termsOfServiceLink?: string | null;
};

/** What the user agrees to with the step's button. */
export const Consent = Object.assign(
  ({ buttonText, doesAgree, onDoesAgreeChange, type, termsOfServiceText, termsOfServiceLink }: Props) => {
    const { t, language } = useTranslation();
    const { targetCdnHost } = useEnvironment();
    const styles = useStyles();
    // For example, `eula` in English gives `/language/en/eula/index.html` on the CDN host.
    const legalPage = (name: string) => `${targetCdnHost}/language/${language}/${name}/index.html`;

    // Custom terms need a tick whatever the type is. An empty text counts as none.
    const isImplied = !termsOfServiceText && type !== ConsentType.oem;
    // Without a checkbox, nothing else would set the consent, and the step's button would stay
    // disabled. The check of `doesAgree` prevents a second report when the effect runs again, for
    // example because the parent passes a new callback.
    useEffect(() => {
      if (isImplied && !doesAgree) onDoesAgreeChange(true);
    }, [isImplied, doesAgree, onDoesAgreeChange]);

    if (isImplied) {
      // The labels are inserted along with their markers, as in `{{eula}}EULA{{/eula}}`. A
      // translation can thus place the links anywhere in its sentence, and they are still found
      // afterwards.
      const eula = t('endUserLicenseAgreementAbr', { defaultValue: 'EULA' });
      const privacyPolicy = t('privacyPolicy', { defaultValue: 'Privacy Policy' });
      return (
        <View style={styles.row}>
          <TemplateLinkText
            templateString={t('fullConsentTemplate', {
              defaultValue:
                "By clicking {{buttonText}}, you're agreeing to our {{eula}} and consent to the use and disclosure of your information as described in our {{privacyPolicy}}",
              buttonText,
              eula: `{{eula}}${eula}{{/eula}}`,
              privacyPolicy: `{{privacyPolicy}}${privacyPolicy}{{/privacyPolicy}}`,
            })}
            linkTarget={{ eula: legalPage('eula'), privacyPolicy: legalPage('privacy-policy') }}
          />
        </View>
      );
    }

    const description = t('oemConsentDescription', {
      defaultValue:
        "I accept that info collected by this app will be transferred to the business I've elected to interact with.",
    });
    const moreInfo = t('oemConsentMoreInfo', { defaultValue: 'More information, including how to opt out.' });
    const [template, target] = termsOfServiceText
      ? [termsOfServiceText, termsOfServiceLink ?? '']
      : [`${description} {{link}}${moreInfo}{{/link}}`, legalPage('privacy-policy')];
    // The checkbox is labelled with the whole sentence, including the words of the links but not
    // their markers, so a screen reader reads out what is being accepted.
    return (
      <View style={styles.row}>
        <ConsentBox
          value={doesAgree}
          onChange={onDoesAgreeChange}
          label={runsOf(template, target)
            .map(({ text }) => text)
            .join('')}
        />
        <TemplateLinkText templateString={template} linkTarget={target} />
      </View>
    );
  },
  { testIds },
);

type BoxProps = { value: boolean; onChange: (value: boolean) => void; label: string };

/**
 * Keeps no state: a press reports the opposite of `value`, and the mark changes once the parent
 * passes the new value back.
 */
function ConsentBox({ value, onChange, label }: BoxProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <Touchable
      role="checkbox"
      aria-checked={value}
      accessibilityLabel={label}
      accessibilityHint={t('consentToTermsOfService', { defaultValue: 'Consent to terms of service' })}
      onPress={() => onChange(!value)}
      style={styles.box}
    >
      <CheckboxMark value={value} color={useTheme().palette.primary.main} />
    </Touchable>
  );
}

type TemplateProps = { templateString: string; linkTarget: LinkTarget };

/** A text whose links are marked like this: "Read our {{terms}}terms{{/terms}}." */
const TemplateLinkText = ({ templateString, linkTarget }: TemplateProps) => (
  <Text testID={testIds.consentRoot} style={useStyles().text}>
    {runsOf(templateString, linkTarget).map(({ text, href }, index) =>
      href === undefined ? (
        text
      ) : (
        <TextLink key={index} href={href}>
          {text}
        </TextLink>
      ),
    )}
  </Text>
);

/**
 * In the row's layout, the 44-point box takes up only 20 points of height and 30 of width, because
 * its negative margins take off 12 at the top, bottom and start, and 2 at the end. The zero basis
 * of the text makes it fill the remaining width and wrap there.
 */
const useStyles = makeStyles(({ Dialog_padding, palette, typography }) => ({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingHorizontal: Dialog_padding,
    paddingVertical: Dialog_padding / 2,
  },
  // The touch area reaches beyond the box, into the row's padding.
  box: { width: 44, height: 44, margin: -12, marginEnd: -2, alignItems: 'center', justifyContent: 'center' },
  text: {
    ...typography.tooltip,
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    color: palette.grey[800],
  },
}));
