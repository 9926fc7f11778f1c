/*
 * Shows one row for the work proofs of a service order and, when it is pressed, a sheet that lists
 * the files. The row owns the open state and the sheet only reports back through onClose. Pressing
 * a file turns its stored path into an address with fileUrl and hands that to the platform's link
 * opener.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Press } from '../../../../../components/base/Press';
import { BottomSheet } from '../../../../../components/sheets/BottomSheet';
import { fileUrl } from '../../../../../foundation/files';
import { IconDocument } from '../../../../../foundation/icons';
import { makeStyles, row } from '../../../../../foundation/theme';
import { links } from '../../../../../platform/web/links';
import { ListDocument } from './ListDocument';

/** Addresses without a scheme. */
type Files = readonly { path?: string }[];

const TITLE = 'Bukti Pengerjaan Jasa';

/** The files with which a service order was finished. */
export function ServiceProof({ files = [] }: { files?: Files }) {
  const [isOpen, setOpen] = useState(false);
  // Orders without proofs get no row at all. The default above covers an absent list, and the
  // check has to follow useState because hooks must run in the same order on each render.
  if (files.length === 0) return null;
  return (
    <>
      <ListDocument title={TITLE} onShowPress={() => setOpen(true)} />
      <ModalFileJasa visible={isOpen} data={files} onClose={() => setOpen(false)} />
    </>
  );
}

type ModalFileJasaProps = { visible: boolean; data: Files; onClose: () => void };

/**
 * Each file is labelled by what follows the last slash: "a/b/foto.jpg" reads "foto.jpg". Without a
 * slash lastIndexOf gives -1, so the slice starts at 0 and keeps the whole path. The index is the
 * key since paths may be absent or repeated.
 */
function ModalFileJasa({ visible, data, onClose }: ModalFileJasaProps) {
  const styles = useStyles();
  return (
    <BottomSheet visible={visible} onClose={onClose} label={TITLE}>
      <View>
        {data.map(({ path = '' }, index) => (
          <Press
            key={index}
            role="link"
            style={styles.file}
            onPress={() => void links.open(fileUrl(path))}
          >
            <IconDocument width={20} height={20} />
            <Text style={styles.name}>{path.slice(path.lastIndexOf('/') + 1)}</Text>
          </Press>
        ))}
      </View>
    </BottomSheet>
  );
}

const useStyles = makeStyles((_, text) => ({
  file: { ...row, gap: 8, minHeight: 48 },
  name: { ...text.regular14, flex: 1 },
}));
