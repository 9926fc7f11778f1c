/*
 * Shows lender logos in a wrapping row, capped at two, with the remainder as a number.
 */
import { Image, Text, View } from 'react-native';
import { setImageUrl } from '../../foundation/files';
import { makeStyles, outlined, row } from '../../foundation/theme';
import type { Financer } from '../../services/types/loan';

type FinancerListsProps = { data?: readonly (Pick<Financer, 'icon'> | null)[] };

/** The logos of the first two lenders, and how many more there are. */
export function FinancerLists({ data = [] }: FinancerListsProps) {
  // The count goes by entries, null ones included: five entries give two places for logos and "+3
  // Lainnya". A null among the first two draws nothing, and the third doesn't move up. Two or
  // fewer entries show no count.
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {data.slice(0, 2).map(
        (financer, index) =>
          financer && (
            <View key={index} style={styles.box}>
              <Image
                source={{ uri: setImageUrl(financer.icon) }}
                resizeMode="contain"
                style={styles.logo}
              />
            </View>
          ),
      )}
      {data.length > 2 && <Text style={styles.more}>{`+${data.length - 2} Lainnya`}</Text>}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { ...row, flexWrap: 'wrap', gap: 4 },
  box: { ...outlined(c), padding: 4, borderRadius: 4 },
  logo: { width: 40, height: 20 },
  more: { ...text.regular12, color: c.textInactive },
}));
