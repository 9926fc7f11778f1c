/*
 * Tells the seller that signing works for the listed buyers only, and shows those buyers in a
 * sheet when the link in the sentence is pressed. The sheet's visibility is kept here, while
 * dismissing the notice itself is left to the parent through onPressClose.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonIcon } from '../../../components/buttons/ButtonIcon';
import { ListNumber } from '../../../components/list/ListNumber';
import { Sheet } from '../../../components/sheets/Sheet';
import { IconCloseX, IconWarningBlue } from '../../../foundation/icons';
import { makeStyles, row } from '../../../foundation/theme';
import type { EsignBuyer } from '../../../services/types/esign';

type InfoBUMNProps = { listBumn: EsignBuyer[]; onPressClose: () => void };

/** For whose orders documents can be signed. */
export function InfoBUMN({ listBumn, onPressClose }: InfoBUMNProps) {
  const styles = useStyles();
  // Closing the sheet resets only this state, so the notice stays; the cross calls onPressClose
  // instead.
  const [isOpen, setOpen] = useState(false);
  // Buyers are numbered from their position, so index 0 shows as 1. The index is also the key, as
  // a row is identified by nothing but its place.
  return (
    <View style={styles.box}>
      <IconWarningBlue />
      <Text style={styles.text}>
        {'Fitur ini baru tersedia untuk transaksi dari '}
        <Text role="link" style={styles.link} onPress={() => setOpen(true)}>
          daftar BUMN berikut.
        </Text>
      </Text>
      <ButtonIcon icon={<IconCloseX />} onPress={onPressClose} label="Tutup info" />
      <Sheet visible={isOpen} title="BUMN yang berpartisipasi" onClose={() => setOpen(false)}>
        <View style={styles.buyers}>
          {listBumn.map(({ bumn_desc }, index) => (
            <ListNumber key={index} number={index + 1} value={bumn_desc} />
          ))}
        </View>
      </Sheet>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  box: {
    ...row,
    gap: 12,
    padding: 12,
    borderLeftWidth: 4,
    borderRadius: 4,
    borderColor: c.secondary,
    backgroundColor: c.containerMilky,
  },
  text: { ...text.regular12, flex: 1, lineHeight: 18 },
  link: { ...text.bold12, color: c.secondary },
  buyers: { gap: 8 },
}));
