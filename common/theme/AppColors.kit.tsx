/*
 * Shows the tokens of `AppColors` as labelled colour swatches. The nested object is walked
 * recursively, so a new token or group appears here without a change to this code.
 */
import { StyleSheet, View } from 'react-native';
import { AppColors } from './AppColors';
import { B2, B3 } from './typography';

/**
 * A string is a colour and ends the recursion; an object is a further group.
 */
type Group = { readonly [token: string]: string | Group };

/**
 * A nested group extends the name of its parent: a group `text` inside `AppColors` is headed
 * "AppColors text".
 */
function Swatches({ group, name }: { group: Group; name: string }) {
  return (
    <View style={styles.group}>
      <B2 style={styles.name}>{name}</B2>
      {Object.entries(group).map(([token, color]) =>
        typeof color === 'string' ? (
          <View key={token} style={styles.swatch}>
            <View style={[styles.color, { backgroundColor: color }]} />
            <B3 style={styles.token}>{token}</B3>
          </View>
        ) : (
          <Swatches key={token} group={color} name={`${name} ${token}`} />
        ),
      )}
    </View>
  );
}

export default { tokens: <Swatches group={AppColors} name="AppColors" /> };

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, width: '100%' },
  name: { width: '100%', marginTop: 8 },
  swatch: { flexDirection: 'row', alignItems: 'center', gap: 6, width: 160 },
  token: { flexShrink: 1, fontSize: 10 },
  color: { width: 28, height: 28, borderRadius: 6, borderWidth: 1, borderColor: AppColors.border.gray },
});
