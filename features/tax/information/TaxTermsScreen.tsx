import { Text, View } from 'react-native';
import { Page } from '../../../components/page/Page';
import { makeStyles } from '../../../foundation/theme';
import texts from '../texts/taxTerms.json';
import { Point } from './Point';

const { taxTermsData, taxReferenceData } = texts;

/** What the income taxes are that a product can carry. */
export function TaxTerms() {
  const styles = useStyles();
  return (
    <Page white title="Informasi Opsi Pajak" contentStyle={{ gap: 16 }}>
      <View style={styles.list}>
        <Text style={styles.text}>Berikut informasi klasifikasi PPh yang berlaku:</Text>
        {taxTermsData.map((term) => (
          <Point key={term.title} {...term} />
        ))}
      </View>
      <View style={styles.list}>
        <Text style={styles.text}>Sumber peraturan perundangan:</Text>
        {taxReferenceData.map((reference) => (
          <Point key={reference.description} {...reference} />
        ))}
      </View>
    </Page>
  );
}

const useStyles = makeStyles((_, text) => ({
  list: { gap: 8 },
  text: { ...text.regular14, lineHeight: 21 },
}));
