/*
 * Lays out a labelled receipt field: a default picture, a line of text and an upload button
 * beneath it. All it shows comes from its props and fixed images; it holds no state and reports
 * nothing to its parent.
 */
import { Image, Text, View } from 'react-native';
import { IconUpload } from '../../foundation/icons';
import { ImageDefault } from '../../foundation/images';
import { makeStyles, row, useColors, tag } from '../../foundation/theme';
import { ButtonMainLine } from '../buttons/ButtonMainLine';

type InputImageReceiptProps = {
  label?: string;
  /** Shows where a photo's name would. */
  placeholder?: string;
  hasSymbolOptional?: boolean;
};

/** Shows what a receipt's photo field looks like. It takes no photo. */
export function InputImageReceipt(props: InputImageReceiptProps) {
  // `hasSymbolOptional` only adds the "Opsional" tag beside the label; it enforces nothing about
  // the field.
  const { label, placeholder, hasSymbolOptional = false } = props;
  const { secondary } = useColors();
  const styles = useStyles();
  return (
    <View style={styles.field}>
      <View style={styles.row}>
        <Text style={styles.label}>{label}</Text>
        {hasSymbolOptional && <Text style={styles.tag}>Opsional</Text>}
      </View>
      <View style={styles.row}>
        <Image source={ImageDefault} style={styles.picture} />
        <View style={styles.column}>
          <Text style={styles.name}>{placeholder}</Text>
          <ButtonMainLine
            title=" Upload Foto"
            customLogo={<IconUpload width={16} height={16} color={secondary} />}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * `row` serves both the label line and the picture line, so a change to its gap moves both. In
 * `tag`, the colours come after the two spreads and therefore override any that those bring.
 */
const useStyles = makeStyles((c, text) => ({
  field: { gap: 8 },
  row: { ...row, gap: 12 },
  column: { flex: 1, alignItems: 'flex-start', gap: 4 },
  label: text.bold14,
  tag: { ...text.regular10, ...tag, color: c.textInactive, backgroundColor: c.containerInactive },
  picture: { width: 68, height: 68, borderRadius: 4 },
  name: text.regular12,
}));
