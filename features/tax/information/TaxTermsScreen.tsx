import { Page } from '../../../components/page/Page';
import texts from '../texts/taxTerms.json';
import { Classification } from './Classification';

/** What the income taxes are that a product can carry. */
export function TaxTerms() {
  return (
    <Page white title="Informasi Opsi Pajak" contentStyle={{ gap: 16 }}>
      <Classification cases={texts.taxTermsData} sources={texts.taxReferenceData} />
    </Page>
  );
}
