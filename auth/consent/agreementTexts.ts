/*
 * Supplies the licence and privacy texts as Markdown. Both are functions, so the translation is
 * looked up at each call and follows the current language instead of the one at load time. The
 * English text is the default for a language that has no translation under the key, and the
 * addresses come from the app's settings.
 */
import { settings } from '@/core/config';
import { t } from '@/core/i18n';

/**
 * These names double as the placeholder names in the texts. Renaming one means changing the
 * placeholders in the default text and in every translation.
 */
const { termsOfUse, contentGuidelines, privacy } = settings.urls;

/**
 * The double braces are not template literal syntax, so they reach `t` unchanged and are filled in
 * there. `contentGuidelines` occurs twice, and both places get the same address. The text has to
 * stay at the left margin, because Markdown treats lines indented by four spaces as code, and the
 * blank lines separate the paragraphs and the list.
 */
export const licenceText = () =>
  t('eula', {
    termsOfUse,
    contentGuidelines,
    defaultValue: `The healthy behaviors in this app are a plant-heavy diet, exercise, mindfulness, sleep, and fasting between dinner and breakfast. Please practice them safely and, ideally, under the guidance of a physician. This is especially important for:

- people with a diagnosed condition such as diabetes, cancer, heart or kidney disease, or an eating disorder
- endurance athletes
- people under 18 or over 70 years of age
- women who are trying to conceive, are pregnant or are nursing

**Fasting for more than 24 hours requires that you consult a physician first.**

To keep this a safe place for everybody, the following rules apply to all that you post:

- No pornographic or gratuitously graphic content.
- No content that promotes self-harm or eating disorders.
- No encouragement of dangerous fasting.
- No promotion of harmful supplements.
- Report content that breaks these rules from the menu of the post or from the settings of the app.
- We may remove circles, content or accounts that promote negative health behavior.

Read our full [content guidelines]({{contentGuidelines}}).

By agreeing you understand that Norvale does not provide medical services, and that no physician-patient relationship exists between you and Norvale.

[Terms of Use]({{termsOfUse}})

[Content Guidelines]({{contentGuidelines}})`,
  });

/**
 * The text makes promises to the user, such as removing most data within 14 days and all of it
 * within 90. A change to how data is stored, shared or deleted may need a change here and in the
 * translations.
 */
export const privacyText = () =>
  t('privacy-policy', {
    privacy,
    defaultValue: `This is a summary of our privacy policy.

### Information we collect

We collect what you enter: your account and profile, your habits, fasts and measurements, and what you post. With your permission we also receive data from the health store of your phone and from devices that you connect.

### How we use it

We use your information to run the app, to show you your progress, to support the research projects that you join, and to keep the app safe. In circles, other members can see your display name, your picture, your current fast and your points. Your measurements, your health history and your birth date are private unless you decide otherwise.

### Partner services

Some features rely on partners, for example to store data, to send messages or to find errors. They may use your information only to provide these services to us.

### De-identified data

We may use and share data from which everything that identifies you has been removed, for research and to improve health.

### Your rights

You can see, correct and export your data, and withdraw your consent at any time. When you delete your account, most of your data is removed within 14 days, and all of it within 90 days.

Read the full [Privacy Policy]({{privacy}}).`,
  });
