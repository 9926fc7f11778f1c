/*
 * Renders the kit's components in their variants, mostly by mapping over the constant lists below,
 * so a value added to a list gets its own example. KitSection holds no state; the parts that react
 * to a press, Choices and Modals, keep theirs locally. A press there therefore does not render the
 * other groups again.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { row } from '../../foundation/theme';
import {
  fonts,
  icon,
  illustration,
  layout,
  VornaAlert,
  VornaAnchorText,
  VornaButton,
  VornaCaption,
  VornaCheckbox,
  VornaChip,
  VornaIcon,
  VornaModal,
  VornaText,
  VornaTextArea,
  type VornaTextVariant,
} from '../../kit';
import { Group } from './Group';

/**
 * The const assertion keeps the literal types, which lets each entry be passed as a colour prop.
 * Without it the entries would be plain strings.
 */
const COLORS = [
  'primary',
  'secondary',
  'tertiary',
  'warning',
  'error',
  'success',
  'information',
] as const;
/**
 * Shared by the buttons, links, checkboxes and chips, so a size added here must be accepted by all
 * four.
 */
const SIZES = ['lg', 'md', 'sm'] as const;
const BUTTONS = ['solid', 'soft', 'outline', 'transparent'] as const;
const CHIPS = ['solid', 'outline', 'soft'] as const;
const ALERTS = ['info', 'warning', 'error', 'success'] as const;
const FIELDS = ['outline', 'inline'] as const;
/**
 * Object.keys is typed as string[], hence the cast. The list follows the font presets themselves,
 * so a new preset is drawn with its own name as the sample text.
 */
const TEXTS = Object.keys(fonts) as VornaTextVariant[];

/**
 * LONG and styles are declared further down as constants. That works because they are read while
 * rendering, after the whole module has been evaluated; reading them at the top level up here
 * would throw.
 */
export function KitSection() {
  return (
    <>
      <Group title="VornaText">
        {TEXTS.map((variant) => (
          <VornaText key={variant} variant={variant}>
            {variant}
          </VornaText>
        ))}
      </Group>
      <Group title="VornaIcon">
        <View style={styles.row}>
          {Object.entries(icon).map(([name, Icon]) => (
            <VornaIcon key={name} icon={Icon} />
          ))}
        </View>
        <Image source={illustration.GeneralSuccess} resizeMode="contain" style={styles.picture} />
      </Group>
      <Buttons />
      <Group title="VornaAlert">
        {ALERTS.map((variant) => (
          <VornaAlert key={variant} variant={variant} title={variant} description={LONG} dismiss />
        ))}
        <VornaAlert iconLeft={false} description="Tanpa ikon dan judul" />
      </Group>
      <Links />
      <Choices />
      <Modals />
      <Fields />
    </>
  );
}

/**
 * The first block is a grid of variant by colour: 4 rows of 7 colours plus a disabled one, 32
 * buttons. The second has 3 rows, one for each size, with 4 buttons each. The button that has only
 * an icon gets an accessibilityLabel, since it has no text to be announced by. The last one is
 * held to a width of 220 to show what a long label does in a tight space.
 */
function Buttons() {
  return (
    <Group title="VornaButton">
      {BUTTONS.map((variant) => (
        <View key={variant} style={styles.row}>
          {COLORS.map((color) => (
            <VornaButton key={color} size="sm" variant={variant} color={color} label={color} />
          ))}
          <VornaButton disable size="sm" variant={variant} label="disable" />
        </View>
      ))}
      {SIZES.map((size) => (
        <View key={size} style={styles.row}>
          <VornaButton size={size} label={size} iconLeft={icon.StdExport} />
          <VornaButton size={size} accessibilityLabel="Lanjut" iconRight={icon.ChevronRight} />
          <VornaButton size={size} isLoading label={size} />
          <VornaButton size={size} isLoading label={size} iconRight={icon.ChevronRight} />
        </View>
      ))}
      <VornaButton style={styles.narrow} label="Ajukan Perpanjangan Waktu Pengiriman Pesanan" />
    </Group>
  );
}

/**
 * The first link in a row has an icon and no label, the second has both, and the third is
 * disabled. The captions follow in their neutral, success and error forms.
 */
function Links() {
  return (
    <Group title="VornaAnchorText, VornaCaption">
      {SIZES.map((size) => (
        <View key={size} style={styles.row}>
          <VornaAnchorText size={size} iconLeft={icon.StdExport} />
          <VornaAnchorText size={size} label="Detail" iconRight={icon.ChevronRight} />
          <VornaAnchorText size={size} label="disable" disable />
        </View>
      ))}
      <VornaCaption caption="Netral" />
      <VornaCaption caption="Berhasil" isSuccess />
      <VornaCaption caption="Gagal" isError />
    </Group>
  );
}

/**
 * The first checkbox of each row is the one that can be changed, and all three sizes share one
 * state: unticking "lg" also unticks "md" and "sm". The others have no onChange and stay as given.
 * The bare VornaChip at the end shows the component's defaults.
 */
function Choices() {
  const [checked, setChecked] = useState(true);
  return (
    <Group title="VornaCheckbox, VornaChip">
      {SIZES.map((size) => (
        <View key={size} style={styles.row}>
          <VornaCheckbox size={size} label={size} checked={checked} onChange={setChecked} />
          <VornaCheckbox size={size} label="isError" isError checked={false} />
          <VornaCheckbox size={size} label="disable" disable />
          <VornaCheckbox size={size} label="disable" disable checked={false} />
        </View>
      ))}
      {CHIPS.map((variant) => (
        <View key={variant} style={styles.row}>
          {COLORS.map((color) => (
            <VornaChip key={color} size="sm" variant={variant} color={color} label={color} close />
          ))}
        </View>
      ))}
      <View style={styles.row}>
        {SIZES.map((size) => (
          <VornaChip key={size} size={size} label={size} close />
        ))}
        <VornaChip />
      </View>
    </Group>
  );
}

function Modals() {
  // One value for both modals, so they cannot be open together. With 'full', the first comparison
  // is true and the second false; 'none' closes both.
  const [open, setOpen] = useState<'none' | 'full' | 'plain'>('none');
  // Every way out of either modal leads here: the close request and the footer buttons.
  const close = () => setOpen('none');
  return (
    <Group title="VornaModal">
      <View style={styles.row}>
        <VornaButton size="md" label="Semua bagian" onPress={() => setOpen('full')} />
        <VornaButton size="md" label="Isi saja" onPress={() => setOpen('plain')} />
      </View>
      <VornaModal
        visible={open === 'full'}
        onRequestClose={close}
        image={illustration.GeneralSuccess}
        title="Pesanan Diproses"
        description={LONG}
        secondaryButton={{ label: 'Tutup', onPress: close }}
        primaryButton={{ label: 'Lihat Pesanan', onPress: close }}
      />
      <VornaModal
        visible={open === 'plain'}
        onRequestClose={close}
        showLine={false}
        isSwipeable={false}
        primaryButton={{ label: 'Mengerti', onPress: close }}
      >
        <VornaText style={styles.content}>{LONG}</VornaText>
      </VornaModal>
    </Group>
  );
}

/**
 * Five states for each variant, ten fields in all: with a hint, an error, a success message, read
 * only, and with a component of the caller's inside. None is given a change handler.
 */
function Fields() {
  return (
    <Group title="VornaTextArea">
      {FIELDS.map((variant) => (
        <View key={variant} style={styles.column}>
          <VornaTextArea variant={variant} label={variant} hintText="Petunjuk" />
          <VornaTextArea variant={variant} errorMessage="Wajib diisi" />
          <VornaTextArea variant={variant} successMessage="Tersimpan" />
          <VornaTextArea variant={variant} editable={false} value="Tidak bisa diubah" />
          <VornaTextArea variant={variant} customComponent={<VornaChip />} />
        </View>
      ))}
    </Group>
  );
}

/**
 * Two sentences, long enough to wrap, used by the alerts and both modals.
 */
const LONG = 'Barang sedang disiapkan. Kurir mengambil paket paling lambat besok pukul 17.00 WIB.';

/**
 * Created once for the module, since nothing here depends on the theme's colours; row comes from
 * the foundation and layout from the kit.
 */
const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { ...row, flexWrap: 'wrap', gap: 12 },
  picture: { width: '100%', height: 120 },
  narrow: { width: 220 },
  content: { padding: layout.spacing4 },
});
