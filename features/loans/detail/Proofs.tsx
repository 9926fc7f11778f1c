/*
 * Shows payment pictures as a grid of small frames and opens a viewer over them. A press stores
 * the index and opens the viewer, which gets the proofs rotated so that the pressed one leads:
 * with [a, b, c] and index 1 it gets [b, c, a].
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { SafeImage } from '../../../components/base/SafeImage';
import { MediaViewer } from '../../../components/media/MediaViewer';
import { makeStyles, normalize, outlined, ubuntu, useRoom } from '../../../foundation/theme';

/** Pictures of the payments. A press on any opens them all, that one first. */
export function Proofs({ proofs }: { proofs: readonly { uri: string; date: string }[] }) {
  const styles = useStyles();
  // At a width of 360 a quarter is 90, so a picture measures 66 and its press area is 76 wide.
  // Four of these and three gaps of 8 make 328, which fits between side paddings of 16.
  const quarter = useRoom().width / 4;
  const [isOpen, setOpen] = useState(false);
  const [first, setFirst] = useState(0);
  // Comes after the hooks, as React needs them to run in the same order with each render.
  if (proofs.length === 0) return <Text style={styles.none}>Belum ada data</Text>;
  const side = { width: quarter - 24, height: quarter - 24 };
  return (
    <View style={styles.proofs}>
      {proofs.map(({ uri, date }, index) => (
        <Press
          key={`${index} ${uri}`}
          style={{ width: quarter - 14 }}
          onPress={() => {
            setFirst(index);
            setOpen(true);
          }}
          aria-label={`Bukti pembayaran ${index + 1}`}
        >
          <View style={styles.frame}>
            <SafeImage source={{ uri }} resizeMode="cover" style={side} />
          </View>
          {date !== '' && <Text style={styles.date}>{date}</Text>}
        </Press>
      ))}
      <MediaViewer
        visible={isOpen}
        media={[...proofs.slice(first), ...proofs.slice(0, first)]}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  none: { fontFamily: ubuntu.regular, fontSize: 14, color: c.text },
  proofs: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  frame: { ...outlined(c), alignItems: 'center', padding: 4 },
  date: {
    ...text.regular9,
    fontSize: normalize(9),
    lineHeight: 13,
    marginTop: 4,
    textAlign: 'center',
  },
}));
