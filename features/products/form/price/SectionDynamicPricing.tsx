/*
 * Renders a card for each tier in `TIERS`, with an alert above them when `pricing` asks for it and
 * an explanation of the income below. Prices, incomes and switches all come from `pricing`, and
 * the cards call its functions directly. Separately, the section loads the seller's payment terms
 * to name those that are switched off; that list only informs and removes no card.
 */
import { Text, View } from 'react-native';
import { BadgeRequirement } from '../../../../components/badges/BadgeRequirement';
import { TextLink } from '../../../../components/base/TextLink';
import { useFeatureFlag } from '../../../../core/flags/remoteFlags';
import { useNav } from '../../../../core/navigation/navigation';
import { useOnFocus } from '../../../../core/navigation/useOnFocus';
import { useGetService } from '../../../../core/state/useGetService';
import { IconWarning } from '../../../../foundation/icons';
import { makeStyles, row } from '../../../../foundation/theme';
import { SETTINGS } from '../../../../services/settings';
import { TIERS, type Tier } from '../../pricing/pricing';
import type { ProductFields } from '../useProductFields';
import { FeeNotice } from './FeeNotice';
import { FormCard } from './FormCard';

/** The direct price, and one for each time after which a buyer may pay. */
export function SectionDynamicPricing({ pricing }: Pick<ProductFields, 'pricing'>) {
  const styles = useStyles();
  // Chooses the wording of both the note and the notice at the bottom, so that the two describe
  // the same fee.
  const isNewFee = useFeatureFlag('is_use_estimated_value');
  // Each card finds its data by names made from the tier: 'tempo30' reads `unit_price_tempo30`,
  // `estimated_income_tempo30` and `payment_type_tempo30` in the form, and `unit_price_tempo30` in
  // the toggles. A tier added to `TIERS` needs all of these entries.
  return (
    <>
      <View style={{ gap: 8 }}>
        <View style={styles.row}>
          <Text style={styles.title}>Pengaturan Harga Tempo</Text>
          <BadgeRequirement />
        </View>
        <Text style={styles.text}>
          Pilihan Tempo merupakan alternatif pilihan untuk memudahkan penjual dalam memberikan
          pilihan durasi proses pengiriman barang.
        </Text>
        {pricing.showAlertTempo && (
          <View style={styles.alert}>
            <IconWarning />
            <Text style={styles.strong}>Minimal aktifkan satu harga tempo</Text>
          </View>
        )}
      </View>
      <NotOffered />
      {TIERS.map((tier) => (
        <FormCard
          key={tier}
          tier={tier}
          price={pricing.form[`unit_price_${tier}`]}
          income={pricing.form[`estimated_income_${tier}`]}
          caption={pricing.form[`payment_type_${tier}`]}
          isOwn={pricing.toggles[`unit_price_${tier}`]}
          onToggle={pricing.func.handleToggle}
          onChange={pricing.func.onChangeFormEstimated}
        />
      ))}
      <View style={{ gap: 8 }}>
        <Text style={styles.note}>
          {isNewFee
            ? 'Estimasi pendapatan adalah pendapatan setelah dipotong biaya transaksi penjual dan diluar pajak transaksi yang berlaku.'
            : 'Estimasi pendapatan adalah estimasi setelah dipotong biaya transaksi penjual'}
        </Text>
        <FeeNotice
          isNewFee={isNewFee}
          before="Mulai 10 Mei 2023, terdapat penambahan biaya transaksi penjual."
        />
      </View>
    </>
  );
}

/** Names the terms that the seller has switched off for all of his products. */
function NotOffered() {
  const nav = useNav();
  const styles = useStyles();
  const { state, load } = useGetService(SETTINGS.getPaymentDueDate);
  // Loading on focus, not just once, brings the list up to date when the seller comes back from
  // the page that the link opens.
  useOnFocus(() => void load());
  // The list may be absent, for instance before the first answer, and then counts as empty. A
  // duration of 30 is looked up as 'tempo30'; inactive terms without a tier here are dropped,
  // since they have no card. The cast is only for `includes`, which takes nothing but a `Tier`.
  const off = (state.data.payment_due_date ?? [])
    .filter(({ duration, is_active }) => !is_active && TIERS.includes(`tempo${duration}` as Tier))
    .map(({ duration }) => duration);
  // Without this the sentence would show with no number in it. If only 30 is off, it begins "Tempo
  // 30 hari belum ditawarkan".
  if (off.length === 0) return null;
  return (
    <Text style={styles.text}>
      {`Tempo ${off.join(', ')} hari belum ditawarkan kepada pembeli. Aktifkan di `}
      <TextLink style={styles.link} onPress={() => nav.navigate('payment-period')}>
        Masa Pembayaran Tempo
      </TextLink>
      .
    </Text>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { ...row, gap: 8 },
  title: text.bold14,
  text: { ...text.regular12, lineHeight: 18 },
  link: { ...text.bold12, color: c.secondary },
  strong: { ...text.bold12, flexShrink: 1 },
  alert: {
    ...row,
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: '#F8A9A4',
    backgroundColor: '#FFF9F9',
  },
  note: {
    ...text.bold12,
    padding: 12,
    borderRadius: 8,
    lineHeight: 18,
    backgroundColor: c.cardTitle,
  },
}));
