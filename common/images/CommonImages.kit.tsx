/*
 * Builds a gallery of `CommonImages`, with one sample for each top-level group. A group is
 * flattened into key paths, and each picture is shown above its path, whether it is a bitmap or an
 * SVG component.
 */
import { Image, StyleSheet, View } from 'react-native';
import { AppColors, B3 } from '@/common/theme';
import { isBitmap } from '@/platform/media/bitmap';
import { CommonImages, type Drawing } from './index';

/**
 * Components are told from nested groups by being functions, so a class or function component
 * passes, but one wrapped in `memo` is an object and would be searched as a group.
 */
const isDrawing = (entry: unknown): entry is Drawing => typeof entry === 'function';

/** Flattens a nested group into its images and their key paths. */
const pictures = (group: object, path = ''): [name: string, entry: unknown][] =>
  Object.entries(group).flatMap(([key, entry]) =>
    isBitmap(entry) || isDrawing(entry) ? [[path + key, entry]] : pictures(entry, `${path}${key}.`),
  );

/**
 * Zero-width spaces let a long name wrap in its narrow cell: "zones.peakGH" may break after the
 * dot and before "G" and "H".
 */
const breakable = (name: string) => name.replace(/(?=[A-Z_])|(?<=\.)/g, '\u200b');

function Picture({ entry: Entry }: { entry: unknown }) {
  if (isDrawing(Entry)) return <Entry fill={AppColors.text.dark} width={40} height={40} />;
  return isBitmap(Entry) && <Image source={Entry} resizeMode="contain" style={styles.picture} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  cell: { width: 78, alignItems: 'center', gap: 4 },
  picture: { width: 78, height: 56 },
  name: { textAlign: 'center', fontSize: 10 },
});

export default Object.fromEntries(
  Object.entries(CommonImages).map(([group, entries]) => [
    group,
    <View key={group} style={styles.row}>
      {pictures(entries).map(([name, entry]) => (
        <View key={name} style={styles.cell}>
          <Picture entry={entry} />
          <B3 style={styles.name} testID="picture-name">
            {breakable(name)}
          </B3>
        </View>
      ))}
    </View>,
  ]),
);
