/*
 * Wraps the list of circle settings in a titled section of the about page, passing the forum
 * settings through unchanged.
 */
import { t } from '@/core/i18n';
import { CircleAboutSection } from '../../about/CircleAboutSection';
import type { ForumSettingValues } from '../../about/forumSettings';
import { CircleSettingsList } from './CircleSettingsList';

export const CircleSettingsSection = ({ forumSettings }: { forumSettings: ForumSettingValues }) => (
  <CircleAboutSection dividedList title={t('circle-settings-header-title', { defaultValue: 'Circle Settings' })}>
    <CircleSettingsList forumSettings={forumSettings} />
  </CircleAboutSection>
);
