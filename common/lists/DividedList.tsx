import { Children, Fragment, memo, type ReactNode } from 'react';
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
      {rows.map((row, index) => (
        <Fragment key={index}>
          {row}
          <Divider />
        </Fragment>
      ))}
    </>
  );
});

const styles = StyleSheet.create({
  header: { backgroundColor: AppColors.white, paddingHorizontal: Margin.standard, paddingVertical: Margin.medium },
});
