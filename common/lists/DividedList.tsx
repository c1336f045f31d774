import { Children, memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppColors, B1, Margin } from '@/common/theme';
import { Divider } from './separators';

type Props = {
  title?: string;
  children?: ReactNode;
};

export const DividedList = memo(function DividedList({ title, children }: Props) {
  const rows = Children.toArray(children);
  return (
    <>
      {title ? (
        <View testID={`section-header-${title}`} style={styles.header}>
          <B1>{title}</B1>
        </View>
      ) : null}
      {title || rows.length ? <Divider /> : null}
      {/* `Children.map` takes over the key of each row, so that a row stays mounted when another one goes. */}
      {Children.map(rows, (row) => (
        <>
          {row}
          <Divider />
        </>
      ))}
    </>
  );
});

const styles = StyleSheet.create({
  header: { backgroundColor: AppColors.white, paddingHorizontal: Margin.standard, paddingVertical: Margin.medium },
});
