/*
 * Renders a selectable list row and, while `isExpanded` is set, a divider and a panel below it
 * with an optional text and button. It keeps no state of its own: the parent passes in the
 * selection and the expansion, and hears of presses through the callbacks.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { Divider, ListItemSelectable } from '@/common/lists';
import { AppColors, Margin, P1, useCurrentTheme, ZQSpacing } from '@/common/theme';

type Props = {
  title: string;
  subTitle?: string;
  /** What the expanded row explains. */
  infoText?: string;
  /** The title of the button below it. Without one there is no button. */
  infoCallToAction?: string;
  /**
   * Used by the panel's button alone, so it has no effect without `infoCallToAction` or while the
   * row is collapsed.
   */
  onInfoPress?: () => void;
  isSelected: boolean;
  /**
   * The panel depends on this alone and not on `isSelected`, so a parent that wants just the
   * selected row to explain itself must combine the two.
   */
  isExpanded: boolean;
  onSelect: () => void;
  /**
   * Called instead of `onSelect` when a selected row is pressed. Without it, such a press calls
   * `onSelect` again.
   */
  onDeselect?: () => void;
  testID?: string;
  accessibilityLabel?: string;
  /**
   * Passed to the row itself as its bottom element, so they don't depend on `isExpanded`.
   */
  children?: ReactNode;
};

/**
 * `memo` compares the props shallowly, so it saves nothing for a caller that passes new callbacks
 * or children on each render.
 */
export const ListItemInfo = memo(function ListItemInfo({
  title,
  subTitle,
  infoText,
  infoCallToAction,
  onInfoPress,
  isSelected,
  isExpanded,
  onSelect,
  onDeselect,
  testID,
  accessibilityLabel = title,
  children,
}: Props) {
  const { primaryColor } = useCurrentTheme();
  return (
    <>
      <ListItemSelectable
        title={title}
        subTitle={subTitle}
        titleStyle={isSelected && { color: primaryColor }}
        selected={isSelected}
        onPress={(isSelected && onDeselect) || onSelect}
        shouldDebounce={false}
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        bottomElement={children}
      />
      {isExpanded && (
        <>
          <Divider />
          <View style={styles.info}>
            {infoText ? <P1>{infoText}</P1> : null}
            {infoCallToAction ? (
              <ZQButton
                type={ZQButtonType.text}
                size={ZQButtonSize.lg}
                showDisclosure
                title={infoCallToAction}
                tintColor={AppColors.ovraBlue}
                onPress={onInfoPress}
                style={styles.callToAction}
              />
            ) : null}
          </View>
        </>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  info: { padding: Margin.standard, gap: ZQSpacing.s, backgroundColor: AppColors.tableCellGrey },
  callToAction: { alignSelf: 'flex-start' },
});
