import { Image, StyleSheet, View } from 'react-native';
import { B3 } from '@/common/theme';
import { CommonImages } from './index';

type Group = { readonly [key: string]: unknown };

/** All pictures with their place in the index. */
const pictures = (group: Group, path: string): [string, unknown][] =>
  Object.entries(group).flatMap(([key, entry]) =>
    typeof entry === 'object' && entry !== null && !('uri' in entry)
      ? pictures(entry as Group, `${path}${key}.`)
      : [[path + key, entry] as [string, unknown]],
  );

const isBitmap = (entry: unknown): entry is number => typeof entry !== 'function';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  cell: { width: 78, alignItems: 'center', gap: 4 },
  picture: { width: 56, height: 56 },
  name: { textAlign: 'center', fontSize: 10 },
});

export default Object.fromEntries(
  Object.entries(CommonImages).map(([group, entries]) => [
    group,
    <View key={group} style={styles.row}>
      {pictures(entries, '').map(([name, entry]) => {
        const Drawing = entry as typeof CommonImages.pillarsOutlined.sleep;
        return (
          <View key={name} style={styles.cell}>
            {isBitmap(entry) ? (
              <Image source={entry} resizeMode="contain" style={styles.picture} />
            ) : (
              <Drawing fill="#35383D" width={40} height={40} />
            )}
            <B3 style={styles.name}>{name}</B3>
          </View>
        );
      })}
    </View>,
  ]),
);
