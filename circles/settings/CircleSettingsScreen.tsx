/*
 * Lets the user edit all circle settings in a local draft. Switch rows change the draft directly,
 * while other rows push an editor screen whose result comes back through `change`. The header's
 * reset button replaces the draft with the defaults. The caller learns of the edits in `save`,
 * which passes the whole draft to `setState` from the route's parameters, so leaving in another
 * way discards them.
 */
import Check from 'lucide-react-native/icons/check';
import { Fragment, useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { StickyFooter } from '@/common/buttons';
import { AddButton, FieldBase } from '@/common/fields';
import { HeaderButtons, Item } from '@/common/headers';
import { ThemedSwitch } from '@/common/inputs';
import { Divider, ListItemBasic } from '@/common/lists';
import { closeScreen, pushAction, type ScreenProps } from '@/common/navigation';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import {
  defaultValues,
  type ForumSetting,
  type ForumSettingValues,
  filterCircleSettings,
  settings,
} from '../model/forumSettings';
import { deviceLanguageOption } from '../model/languageOptions';
import type { CircleSettingsParams } from '../routes';
import { type ChangeSettings, routeToInputModal, settingText } from './settingEditors';

/** Edits a copy of the settings and hands it back when the user saves. */
export default function CircleSettingsScreen({ navigation, route }: ScreenProps<CircleSettingsParams>) {
  // The initializer runs once, on mount, so later renders can't overwrite the draft with the
  // route's `initState`.
  const [values, setValues] = useState(() => withLanguage(route.params?.initState ?? defaultValues));
  // Editor screens keep this callback while they are open, so it merges into the current draft and
  // not into the values of the render that opened them.
  const change: ChangeSettings = (changed) => setValues((current) => ({ ...current, ...changed }));

  // The fast duration is compared by identity: only the untouched default counts as unchanged.
  const isDefault = settings.every(({ key }) => values[key] === defaultValues[key]);
  // The button lives in the navigator's header and must be set again whenever `isDefault` flips,
  // or its disabled state would go stale. Reset bypasses `withLanguage`, so the device's language
  // isn't suggested again and every key equals its default. A suggested language, on the other
  // hand, counts as a change and enables the button from the start.
  useLayoutEffect(() => {
    const headerRight = () => (
      <HeaderButtons>
        <Item
          title={t('header-reset-button', { defaultValue: 'Reset' })}
          disabled={isDefault}
          onPress={() => setValues(defaultValues)}
        />
      </HeaderButtons>
    );
    navigation.setOptions({ headerRight });
  }, [navigation, isDefault]);

  function save() {
    // Hands over the draft before the screen closes. Both calls are optional, so without a
    // `setState` the button just closes the screen.
    route.params?.setState?.(values);
    closeScreen(navigation, route);
  }

  return (
    <View style={styles.screen}>
      <ScrollView>
        {settings.filter(filterCircleSettings).map((setting) => (
          <Fragment key={setting.key}>
            <SettingRow
              setting={setting}
              values={values}
              change={change}
              onPress={() =>
                setting.type !== 'switch' &&
                navigation.dispatch(pushAction(...routeToInputModal(setting, values, change)))
              }
            />
            <Divider />
          </Fragment>
        ))}
      </ScrollView>
      <StickyFooter title={t('save-action-button', { defaultValue: 'Save' })} onPress={save} />
    </View>
  );
}

/** Suggests the device's language if none was ever chosen. Null means that the user has cleared it, so keep that. */
const withLanguage = (values: ForumSettingValues): ForumSettingValues =>
  values.preferredLanguage === undefined ? { ...values, preferredLanguage: deviceLanguageOption() } : values;

type RowProps = { setting: ForumSetting; values: ForumSettingValues; change: ChangeSettings; onPress: () => void };

/**
 * A switch row uses `change` and ignores `onPress`; the other rows do the reverse.
 */
function SettingRow({ setting, values, change, onPress }: RowProps) {
  const { title, subtitle } = setting;
  if (setting.type === 'switch')
    return (
      <ListItemBasic
        title={title}
        subTitle={subtitle}
        rightElement={
          <ThemedSwitch
            accessibilityLabel={title}
            value={values[setting.key]}
            onValueChange={(isOn) => change({ [setting.key]: isOn })}
          />
        }
      />
    );
  const text = settingText(setting, values);
  // An accessible row is a single element to a screen reader, which would hide the add button
  // inside it. The row is therefore grouped only once it has text and shows a check mark instead.
  if (setting.type === 'text')
    // Not a `FieldBase`, which would format a postcode as a number.
    return (
      <ListItemBasic
        title={title}
        subTitle={text ?? subtitle}
        accessible={Boolean(text)}
        onPress={onPress}
        rightElement={
          text ? <Check size={24} color={AppColors.ovraBlue} /> : <AddButton fieldTitle={title} onPress={onPress} />
        }
      />
    );
  // `value` stays undefined for an unset setting, even though `displayValue` then shows the
  // prompt.
  return <FieldBase field={{ title, value: text, displayValue: text ?? subtitle }} onPress={onPress} />;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.white } });
