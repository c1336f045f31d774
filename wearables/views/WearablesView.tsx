/*
 * Shows the wearables screen: a spinner, the choice of a source for each kind of data, and the
 * cards. The integrations from the host first pass through `sanitizeWearables`, which is
 * asynchronous, so the view draws the last finished result and counts as busy until that result
 * belongs to the current list. Selections are saved through the host, and a refused save or a
 * failed sanitization is reported to `onError`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Spinner } from '@/common/loading';
import { t } from '@/core/i18n';
import type { SyncTypeSelections, WearableIntegration } from '../WearablesSyncConfig';
import type { SelectionRowStyles } from './SyncTypeSelectionRow';
import { SyncTypeSelectionView } from './SyncTypeSelectionView';
import { sanitizeWearables } from './sanitizeWearables';
import { mergeStyles, type StylesOf } from './styles';
import { getHiddenSources } from './syncTypeSelections';
import { Colors, Margin, Typography } from './tokens';
import { WearableRow, type WearableRowProps } from './WearableRow';
import type { WearableRowStyles } from './wearableRowStyles';

/** The props of a card are passed on to every card. */
export type WearablesViewProps = Omit<WearableRowProps, 'wearable' | 'styles'> & {
  wearables: WearableIntegration[];
  /** The whole list, if `wearables` is only a part of it. */
  allWearables?: WearableIntegration[];
  /** Allows several connected integrations, and a choice between them for each kind of data. */
  enableMultiWearable?: boolean;
  /** Puts integrations that need attention first, and then the connected ones. */
  legacySort?: boolean;
  /**
   * Has the same effect as a running sanitization: the spinner shows, and the cards and the
   * selections are disabled.
   */
  loading?: boolean;
  /** The `ehrId`s of the cards that offer a backfill. */
  enabledBackfillWearables?: string[];
  onSyncTypeSelectionsUpdate: (selections: SyncTypeSelections) => Promise<unknown>;
  styles?: StylesOf<typeof WearablesViewDefaultStyles> & {
    wearableRow?: WearableRowStyles;
    selectionRowStyles?: SelectionRowStyles;
  };
};

/** The choice of data sources, and a card for each integration. Its host makes the requests. */
export function WearablesView(props: WearablesViewProps) {
  // `allWearables` defaults to `wearables`, so an integration that the phone can't use still
  // counts as a hidden source. If Apple Health supplies `bodyMass` and the phone runs Android,
  // there is no card for it, but `getHiddenSources` still reports it.
  const {
    wearables,
    allWearables = wearables,
    enableMultiWearable,
    legacySort,
    loading,
    enabledBackfillWearables,
    onSyncTypeSelectionsUpdate,
    styles: overrides,
    ...rowProps
  } = props;
  const styles = mergeStyles(WearablesViewDefaultStyles, overrides);
  const { shown, isSanitizing } = useSanitizedWearables(props);
  const isBusy = loading || isSanitizing;
  // A source that needs authorization but isn't enabled doesn't bring up this section by itself.
  const hasSources = enableMultiWearable && shown.some(({ enabled }) => enabled);

  // Resolves even when the host refuses, so the failure reaches `onError` and not the selection
  // view.
  async function saveSelections(selections: SyncTypeSelections) {
    try {
      await onSyncTypeSelectionsUpdate(selections);
    } catch (failure) {
      props.onError?.(failure);
    }
  }

  return (
    <ScrollView testID="wearables-screen-container" style={styles.container}>
      <View style={isBusy ? styles.visible : styles.hidden} aria-hidden={!isBusy}>
        <Spinner testID="wearables-loader" animating={isBusy} />
      </View>
      {hasSources && (
        <>
          <Text role="heading" aria-level={2} style={styles.sectionHeader}>
            {t('Data Sources')}
          </Text>
          <SyncTypeSelectionView
            wearables={shown}
            hiddenSources={getHiddenSources(allWearables, shown)}
            disabled={isBusy}
            onUpdate={saveSelections}
            selectionRowStyles={overrides?.selectionRowStyles}
          />
        </>
      )}
      {shown.length > 0 && (
        <Text role="heading" aria-level={2} style={[styles.sectionHeader, hasSources && styles.sectionHeaderTop]}>
          {t('Authorize')}
        </Text>
      )}
      {shown.map((wearable) => (
        <WearableRow
          key={wearable.ehrId}
          wearable={wearable}
          disabled={isBusy}
          isBackfillEnabled={enabledBackfillWearables?.includes(wearable.ehrId)}
          styles={overrides?.wearableRow}
          {...rowProps}
        />
      ))}
    </ScrollView>
  );
}

function useSanitizedWearables(props: WearablesViewProps) {
  const { wearables, nativeWearablesSync, enableMultiWearable, legacySort } = props;
  // Compared by content, because a host may pass a new array at every render.
  const content = JSON.stringify(wearables);
  // `of` is the content that `shown` was made from. It starts undefined, which differs from any
  // JSON text, so the first render is already busy.
  const [result, setResult] = useState<{ of?: string; shown: WearableIntegration[] }>({ shown: [] });
  // An effect event sees the props of the latest render, so the effect can depend on `content`
  // alone.
  const sanitize = useEffectEvent(() =>
    sanitizeWearables(wearables, nativeWearablesSync, enableMultiWearable, legacySort).catch((failure) => {
      props.onError?.(failure);
      // Keeps the cards from before the failed run. The result is still stored under the new
      // content, which ends the busy state.
      return result.shown;
    }),
  );

  useEffect(() => {
    // Cleared by the cleanup, so a slow answer for an earlier list can't overwrite a newer one.
    let isCurrent = true;
    void sanitize().then((shown) => isCurrent && setResult({ of: content, shown }));
    return () => {
      isCurrent = false;
    };
  }, [content]);

  return { shown: result.shown, isSanitizing: result.of !== content };
}

/**
 * `hidden` keeps a height of 16, so the place of the idle spinner serves as the gap at the top.
 */
export const WearablesViewDefaultStyles = StyleSheet.create({
  container: { flex: 1, paddingHorizontal: Margin.standard, backgroundColor: Colors.containerBackground },
  visible: { minHeight: 80, justifyContent: 'center' },
  hidden: { height: Margin.standard },
  sectionHeaderTop: { marginTop: Margin.standard },
  sectionHeader: { ...Typography.title, marginBottom: Margin.small },
});
