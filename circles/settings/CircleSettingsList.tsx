/*
 * Renders the settings that pass `filterCircleSettings` as rows and opens the matching editor when
 * a row is pressed. The component holds no state: values arrive as props, and each edit goes back
 * through `setForumSettings` as a complete object. Switches lead to the screen with all settings,
 * other types to the single editor that `routeToInputModal` picks. Without a setter the rows get
 * no press handler.
 */
import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { Fragment } from 'react';
import { View } from 'react-native';
import { Divider, ListItemBasic } from '@/common/lists';
import { pushAction, useScreenNavigation } from '@/common/navigation';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import { type ForumSetting, type ForumSettingValues, filterCircleSettings, settings } from '../model/forumSettings';
import { circleSettingsRoute } from '../routes';
import { type ChangeSettings, routeToInputModal, settingText } from './settingEditors';

type Props = {
  forumSettings: ForumSettingValues;
  /** Without it the list is read-only. */
  setForumSettings?: (values: ForumSettingValues) => void;
};

/** A circle's settings, one short row for each. */
export function CircleSettingsList({ forumSettings, setForumSettings }: Props) {
  const navigation = useScreenNavigation();

  function editorOf(setting: ForumSetting, save: (values: ForumSettingValues) => void) {
    // A switch has no editor screen, so open the screen with all settings.
    if (setting.type === 'switch') return circleSettingsRoute({ initState: forumSettings, setState: save });
    // An editor reports just the key it changed, while `save` replaces everything, so the change
    // is spread over the values this list was rendered with. Saving `{ fastDuration: [12] }`
    // therefore keeps the language and location.
    const change: ChangeSettings = (changed) => save({ ...forumSettings, ...changed });
    return routeToInputModal(setting, forumSettings, change);
  }

  return settings.filter(filterCircleSettings).map((setting) => (
    <Fragment key={setting.key}>
      <ListItemBasic
        title={setting.title}
        subTitle={subtitleOf(setting, forumSettings, !setForumSettings)}
        rightElement={
          (setting.type === 'switch' || setting.type === 'range') && (
            <SettingMark setting={setting.title} isOn={Boolean(forumSettings[setting.key])} />
          )
        }
        onPress={setForumSettings && (() => navigation.dispatch(pushAction(...editorOf(setting, setForumSettings))))}
      />
      <Divider />
    </Fragment>
  ));
}

/**
 * A range without a value keeps an empty subtitle, because its mark already shows that it is off.
 * An empty location or language reads "Unspecified" in a read-only list, and shows the setting's
 * own prompt where it can be edited.
 */
function subtitleOf(setting: ForumSetting, values: ForumSettingValues, isReadOnly: boolean) {
  if (setting.type === 'switch') return undefined;
  const text = settingText(setting, values);
  if (text || setting.type === 'range') return text;
  return isReadOnly ? t('Unspecified') : setting.subtitle;
}

/**
 * `setting` is the translated title, not the key, since it is read out in the label.
 */
type MarkProps = { setting: string; isOn: boolean };

/** Whether a setting is on. */
const SettingMark = ({ setting, isOn }: MarkProps) => (
  <View
    role="img"
    accessibilityLabel={
      isOn
        ? t('a510cc09fc0709343c07ae5aadeca862', { defaultValue: '{{setting}} enabled', setting })
        : t('c2c46626d40dbc21fe05cb91868614ab', { defaultValue: '{{setting}} disabled', setting })
    }
    testID={`${setting}-${isOn ? 'checked' : 'exed'}`}
  >
    {isOn ? <Check size={20} color={AppColors.ovraBlue} /> : <X size={20} color={AppColors.text.light} />}
  </View>
);
