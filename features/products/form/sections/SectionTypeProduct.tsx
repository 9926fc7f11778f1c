/*
 * Renders goods and service as two tiles that act as one radio group. Which tile is on comes from
 * the `checked` flags in `type`, and a press only reports its kind through `onChoose`, so the
 * parent has to change the flags before a tile looks different.
 */
import type { ComponentType } from 'react';
import { Text, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { Tick } from '../../../../components/base/Tick';
import { IconBox, IconJasa } from '../../../../foundation/icons';
import type { IconProps } from '../../../../foundation/icons/icon';
import { makeStyles, outlined, row, useColors, useRoom } from '../../../../foundation/theme';
import type { ProductType } from '../../types';
import type { ProductKind } from '../opening';
import { Section } from './Section';

type TypeProps = {
  type: ProductType;
  /**
   * Gets the kind and not a new checked state. Pressing the tile that is already on calls it
   * again, so a repeat must not undo the choice.
   */
  onChoose: (kind: ProductKind) => void;
};

/** Goods or a service. */
export function SectionTypeProduct({ type, onChoose }: TypeProps) {
  const styles = useStyles();
  // If both are unchecked, neither tile is marked.
  const { stuff, service } = type;
  return (
    <Section title="Informasi Produk">
      <Text style={styles.label}>Jenis Produk</Text>
      <View style={styles.tiles} role="radiogroup">
        <Tile
          Icon={IconBox}
          label="Barang"
          text="Berupa produk fisik yang memiliki dimensi berat, panjang dan lebar"
          isOn={stuff.checked}
          onPress={() => onChoose('stuff')}
        />
        <Tile
          Icon={IconJasa}
          label="Jasa"
          text="Berupa produk non-fisik dalam bentuk layanan"
          isOn={service.checked}
          onPress={() => onChoose('service')}
        />
      </View>
    </Section>
  );
}

const ICON = 40;

type TileProps = {
  Icon: ComponentType<IconProps>;
  label: string;
  text: string;
  isOn: boolean;
  onPress: () => void;
};

/**
 * A screen reader gets the label as the name and the longer text as a hint, so the name stays
 * short.
 */
function Tile({ Icon, label, text, isOn, onPress }: TileProps) {
  const styles = useStyles();
  const { secondary, borderDark } = useColors();
  // Two tiles take 88% of this width, and `space-between` puts what is left between them. At a
  // width of 360 each tile is 158.4 wide.
  const width = useRoom().width * 0.44;
  return (
    <Press
      style={[styles.tile, { width }, isOn && styles.chosen]}
      onPress={onPress}
      role="radio"
      aria-checked={isOn}
      aria-label={label}
      accessibilityHint={text}
    >
      <View style={styles.head}>
        <Icon width={ICON} height={ICON} color={isOn ? secondary : borderDark} />
        <Text style={styles.name}>{label}</Text>
        <Tick isOn={isOn} />
      </View>
      <Text style={styles.text}>{text}</Text>
    </Press>
  );
}

/**
 * `chosen` comes after `tile` in the style list, so its border colour wins.
 */
const useStyles = makeStyles((c, text) => ({
  label: text.semiBold14,
  tiles: { flexDirection: 'row', justifyContent: 'space-between' },
  tile: { ...outlined(c), gap: 8, minHeight: 114, padding: 12, borderRadius: 8 },
  chosen: { borderColor: c.secondary },
  head: { ...row, gap: 8 },
  name: { ...text.semiBold14, flex: 1 },
  text: text.regular12,
}));
