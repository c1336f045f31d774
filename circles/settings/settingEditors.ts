/*
 * Connects each setting that has an editor to its screen and to the text that shows its value.
 * `routeToInputModal` builds a route whose callbacks turn the editor's result into a partial
 * change, and the caller's `change` decides how to merge and store it.
 */
import { FieldType, fieldModalRoute } from '@/common/fields';
import { SelectType } from '@/common/lists';
import type { RouteTuple } from '@/common/navigation';
import { t } from '@/core/i18n';
import { type ForumSettingValues, formatDisplayValue, type SettingWithEditor } from '../model/forumSettings';
import { deviceLanguageOption, languageOptions } from '../model/languageOptions';
import { circleSettingsRangeRoute, circleSettingsTextRoute } from '../routes';

/**
 * Receives just the changed keys. Null clears a setting.
 */
export type ChangeSettings = (changed: Partial<ForumSettingValues>) => void;

/** The screen that edits a setting. */
export function routeToInputModal(
  { type, key, title }: SettingWithEditor,
  values: ForumSettingValues,
  change: ChangeSettings,
): RouteTuple {
  // Shared by the text and range editors. Deleting stores null, not undefined, because an
  // undefined language would be filled in again from the device.
  const input = { actionTitle: title, onDeletePressed: () => change({ [key]: null }) };
  switch (type) {
    case 'select':
      // The device's language affects just the order of the options. `value` stays unset until a
      // language is really stored, so none appears as chosen.
      return fieldModalRoute({
        headerRightTitle: t('clear-header-right-title', { defaultValue: 'Clear' }),
        field: {
          type: FieldType.select,
          selectType: SelectType.Single,
          id: key,
          title,
          options: languagesFrom(values.preferredLanguage ?? deviceLanguageOption()),
          value: values.preferredLanguage,
          onSave: (preferredLanguage) => change({ preferredLanguage }),
          onClear: () => change({ preferredLanguage: null }),
        },
      });
    case 'text':
      return circleSettingsTextRoute({
        ...input,
        currentValue: values.geographicalArea,
        onSavePressed: (geographicalArea) => change({ geographicalArea }),
      });
    case 'range':
      return circleSettingsRangeRoute({
        ...input,
        headerRightTitle: t('Disable'),
        currentValue: values.fastDuration,
        onSavePressed: (fastDuration) => change({ fastDuration }),
      });
  }
}

/** Puts the likeliest choice first. */
const languagesFrom = (first: string | undefined) => [
  ...languageOptions.filter(({ value }) => value === first),
  ...languageOptions.filter(({ value }) => value !== first),
];

/** The text that shows the setting's value. Undefined if the setting has none. */
export function settingText({ type }: SettingWithEditor, values: ForumSettingValues) {
  // An unset setting gives undefined, also when the location is `''`, so that callers can fall
  // back to a prompt with `??`. A fast duration of `[12]` reads "12+ hours".
  switch (type) {
    case 'select':
      return languageOptions.find(({ value }) => value === values.preferredLanguage)?.label;
    case 'text':
      return values.geographicalArea || undefined;
    case 'range':
      return values.fastDuration ? formatDisplayValue(values.fastDuration) : undefined;
  }
}
