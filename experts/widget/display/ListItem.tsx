/*
 * Renders a row with content, an optional icon after it, and optional lines above and below. The
 * lines are siblings of the row in a fragment, so neither its padding nor the caller's `style`
 * affects them. Other view props go to the row itself.
 */
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { makeStyles } from '../theme';

/**
 * Attached to the component below, so that tests can find the parts through `ListItem.testIds`. A
 * `testID` among the caller's props replaces that of the root.
 */
const testIds = {
  root: 'list-item',
  rightIcon: 'list-item-right-icon',
  topDivider: 'list-item-top-divider',
  bottomDivider: 'list-item-bottom-divider',
};

interface Props extends Omit<ViewProps, 'children'> {
  content: ReactNode;
  rightIcon?: ReactNode;
  dividerTop?: boolean;
  dividerBottom?: boolean;
}

export const ListItem = Object.assign(
  ({ content, rightIcon, dividerTop, dividerBottom, style, ...props }: Props) => {
    const styles = useStyles();
    return (
      <>
        {dividerTop && <View testID={testIds.topDivider} style={styles.divider} />}
        <View testID={testIds.root} {...props} style={[styles.row, style]}>
          {content}
          {rightIcon ? <View testID={testIds.rightIcon}>{rightIcon}</View> : null}
        </View>
        {dividerBottom && <View testID={testIds.bottomDivider} style={styles.divider} />}
      </>
    );
  },
  { testIds },
);

const useStyles = makeStyles(({ palette, spacing }) => ({
  divider: { width: '100%', height: 1, backgroundColor: palette.divider },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    paddingHorizontal: spacing(2.5),
    paddingVertical: spacing(1.5),
  },
}));
