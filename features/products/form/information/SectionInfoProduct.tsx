/*
 * Lays out the information section of the product form: name, description, category, media and
 * brand. `bind` connects the text fields by their names, and the name's current value also goes to
 * `CategoryField`, where it drives the recommendations. `jasaActive` replaces the name's short
 * description with longer advice and leaves out the brand.
 */
import { Text, View } from 'react-native';
import { FormMain } from '../../../../components/fields/FormMain';
import { makeStyles } from '../../../../foundation/theme';
import { nounOf } from '../opening';
import { Section } from '../sections/Section';
import type { ProductFields } from '../useProductFields';
import { CategoryField } from './CategoryField';
import { MediaFields, type MediaFieldsProps } from './MediaFields';

/**
 * Includes all props of `MediaFields`, since the section passes them on unchanged and uses some of
 * them itself.
 */
type InformationProps = MediaFieldsProps &
  Pick<ProductFields['information'], 'form' | 'bind'> & {
    /** Stores the name as it is typed. */
    setName: (name: string) => void;
  };

/** What buyers read and see of the product. */
export function SectionInfoProduct(props: InformationProps) {
  const { form, bind, setName, type, jasaActive, media, setImage, marks } = props;
  const noun = nounOf(type);
  // `noun` looks at `service` and this at `stuff`. They agree as long as exactly one of the two is
  // checked, as in `TYPES` of `opening.ts`.
  const isGoods = type.stuff.checked;
  // For the name, `onChangeText` has to stay after the spread of `bind`: the later prop wins, so
  // `setName` is called even if `bind` brings a handler of its own.
  return (
    <Section title={`Informasi ${noun}`}>
      <View style={{ gap: 8 }}>
        <FormMain
          {...bind('productName')}
          onChangeText={setName}
          label={`Nama ${noun}`}
          hasSymbol
          description={
            jasaActive ? undefined : `Nama ${noun.toLowerCase()} ubah setelah produk ditayangkan`
          }
          placeholder={isGoods ? 'Contoh: Laptop Multimedia ABC' : 'Contoh: Jasa Brochure'}
        />
        {jasaActive && <NameAdvice isGoods={isGoods} />}
      </View>
      <FormMain
        {...bind('productDesc')}
        label={`Deskripsi ${noun}`}
        hasSymbol
        textarea
        placeholder={
          isGoods
            ? 'Contoh: Laptop ABC cocok untuk Multimedia'
            : 'Contoh: Pembuatan Brochure Untuk Pernikahan'
        }
      />
      <CategoryField
        {...marks.category}
        name={form.productName.value}
        type={type}
        path={media.path}
        setPath={media.setPath}
      />
      <MediaFields {...{ type, jasaActive, media, setImage, marks }} />
      {!jasaActive && (
        <FormMain
          {...bind('productBrand')}
          label="Brand Produk"
          hasSymbol
          placeholder="Laptop Idaman"
        />
      )}
    </Section>
  );
}

function NameAdvice({ isGoods }: { isGoods: boolean }) {
  const styles = useStyles();
  // Lower case because it stands inside sentences. The 5 characters advised below are also the
  // length from which `useRecommendedCategory` starts to ask.
  const word = isGoods ? 'produk' : 'jasa';
  return (
    <>
      <Text style={styles.hint}>
        {`Saran: Jenis ${isGoods ? 'Produk + Merek Produk' : 'Jasa + Merek Jasa'} Tambahan`}
      </Text>
      <Text style={styles.advice}>
        {`Nama ${word} min. 5 karakter dengan memasukkan merek, jenis ${word}, warna, bahan, atau tipe. Disarankan untuk tidak menggunakan huruf kapital berlebih, memasukkan lebih dari 1 merek, dan kata-kata promosi.`}
      </Text>
    </>
  );
}

const useStyles = makeStyles((c, text) => ({
  hint: { ...text.regular12, color: c.textAshen },
  advice: {
    ...text.regular12,
    padding: 12,
    borderRadius: 8,
    lineHeight: 21,
    textAlign: 'justify',
    backgroundColor: c.warningAccent,
  },
}));
