/*
 * Shows a row of tiles, one for each file, with an icon chosen by the ending of the file's
 * reference and a caption that carries the same ending.
 */
import { Text, View } from 'react-native';
import { getExtFile } from '../../../foundation/files';
import { IconExcel, IconPdf, IconWord } from '../../../foundation/icons';
import { centred, makeStyles } from '../../../foundation/theme';
import type { ProductAsset } from '../../../services/types/product';

/**
 * The keys are matched exactly as getExtFile returns the ending. An ending that is not listed here
 * falls back to the Excel icon below, so xls and xlsx need no entry.
 */
const ICONS: Readonly<Record<string, typeof IconPdf>> = {
  pdf: IconPdf,
  docx: IconWord,
  doc: IconWord,
};

/** The documents that go with a service. */
export function ProductFiles({ files }: { files: readonly ProductAsset[] }) {
  const styles = useStyles();
  // Without files there is no empty box to take up a gap in the parent. The hook above has to stay
  // ahead of this return, since hooks must run in the same order on each render.
  if (files.length === 0) return null;
  return (
    <View style={styles.files}>
      {files.map(({ asset_ref = '' }, index) => {
        // The ending serves twice: "a.pdf" picks the PDF icon and gives the caption "File
        // Pendukung.pdf".
        const kind = getExtFile(asset_ref);
        const Icon = ICONS[kind] ?? IconExcel;
        return (
          <View key={`${index} ${asset_ref}`} style={styles.file}>
            <View style={styles.tile}>
              <Icon />
            </View>
            <Text style={styles.name}>File Pendukung.{kind}</Text>
          </View>
        );
      })}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  files: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  file: { alignItems: 'center', gap: 4, width: 84 },
  tile: {
    ...centred,
    width: 72,
    height: 72,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: c.border,
  },
  name: { ...text.regular10, textAlign: 'center' },
}));
