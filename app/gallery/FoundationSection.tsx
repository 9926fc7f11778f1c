/*
 * Draws what the theme and the asset modules export, so a new colour, font preset, icon or picture
 * appears here without an edit. The module namespaces are turned into name and value pairs with
 * Object.entries, and Cells lays these out as a wrapping grid under a Group title. A Cell puts the
 * export's name below its drawing. Pictures does the same for values that may be either components
 * or image sources.
 */
import type { ComponentType, ReactNode } from 'react';
import { Image, Text, View, type ImageSourcePropType } from 'react-native';
import * as icons from '../../foundation/icons';
import * as illustrations from '../../foundation/illustrations';
import * as images from '../../foundation/images';
import { fonts, makeStyles, outlined, palettes } from '../../foundation/theme';
import { Group } from './Group';

/**
 * IMAGE_OSS is a map of keys to addresses and not itself a picture, so it is taken out here and
 * its entries are wrapped as { uri } for a grid of their own.
 */
const { IMAGE_OSS, ...local } = illustrations;
/**
 * Taken out of the icons because it is shown among the illustrations, at their larger width.
 */
const { IconGeneralDocument, ...glyphs } = icons;

/**
 * Components are given a width to draw at, while the other sources go to Image.
 */
type Picture = ImageSourcePropType | ComponentType<{ width?: number }>;

/**
 * An icon's label loses its leading "Icon", and a name ending in "White" gets the dark ground,
 * without which it would not show on a light page.
 */
export function FoundationSection() {
  const styles = useStyles();
  // Entries of the palette that are not strings cannot be a background colour, so they are left
  // out.
  const colours = Object.entries(palettes.default).filter(([, value]) => typeof value === 'string');
  return (
    <>
      <Cells title="Colours">
        {colours.map(([name, value]) => (
          <Cell key={name} name={name} width={104}>
            <View style={[styles.colour, { backgroundColor: String(value) }]} />
          </Cell>
        ))}
      </Cells>
      <Cells title="Type">
        {Object.entries(fonts).map(([name, preset]) => (
          <Text key={name} style={[styles.type, preset]}>
            {`${name} Pesanan Rp150.000`}
          </Text>
        ))}
      </Cells>
      <Cells title="Icons">
        {Object.entries({ ...glyphs }).map(([name, Icon]) => (
          <Cell
            key={name}
            name={name.replace(/^Icon/, '')}
            width={104}
            dark={name.endsWith('White')}
          >
            <Icon />
          </Cell>
        ))}
      </Cells>
      <Pictures title="Images" pictures={{ ...images }} />
      <Pictures title="Illustrations" pictures={{ IconGeneralDocument, ...local }} />
      <Pictures
        title="Remote illustrations"
        pictures={Object.fromEntries(Object.entries(IMAGE_OSS).map(([key, uri]) => [key, { uri }]))}
      />
    </>
  );
}

/**
 * The typeof test tells a plain function component from an image source. A component wrapped in
 * memo or forwardRef is an object and would be handed to Image.
 */
function Pictures({ title, pictures }: { title: string; pictures: Record<string, Picture> }) {
  const styles = useStyles();
  return (
    <Cells title={title}>
      {Object.entries(pictures).map(([name, Picture]) => (
        <Cell key={name} name={name} width={160}>
          {typeof Picture === 'function' ? (
            <Picture width={140} />
          ) : (
            <Image source={Picture} resizeMode="contain" style={styles.picture} />
          )}
        </Cell>
      ))}
    </Cells>
  );
}

function Cells({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <Group title={title}>
      <View style={styles.cells}>{children}</View>
    </Group>
  );
}

type CellProps = { name: string; width: number; dark?: boolean; children: ReactNode };

/**
 * The width sits on the outer view, so a long name wraps below the drawing instead of widening the
 * cell.
 */
function Cell({ name, width, dark = false, children }: CellProps) {
  const styles = useStyles();
  return (
    <View style={[styles.cell, { width }]}>
      <View style={[styles.drawing, dark && styles.dark]}>{children}</View>
      <Text style={styles.name}>{name}</Text>
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  cells: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  cell: { alignItems: 'center' },
  drawing: { flexGrow: 1, justifyContent: 'center', padding: 4, maxWidth: '100%' },
  dark: { backgroundColor: c.primary, borderRadius: 6 },
  name: { ...fonts.sm2, color: c.textAshen, textAlign: 'center', marginTop: 4 },
  colour: { ...outlined(c), width: 56, height: 40, borderRadius: 8 },
  type: { color: c.text, width: '100%' },
  picture: { width: 150, height: 100 },
}));
