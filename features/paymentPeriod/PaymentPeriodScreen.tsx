/*
 * Draws one card for each credit term, with its length and a switch, and a footnote for the terms
 * marked with an asterisk. The terms, the durations being switched and the sending of a change
 * come from usePaymentPeriod, and the cards hold no state of their own. A press goes up from Term
 * through onSwitch to the hook, and the result comes back down as a new list of terms.
 */
import { Text, View } from 'react-native';
import { ToggleMain } from '../../components/choices/ToggleMain';
import { WrapperLoadList } from '../../components/list/WrapperLoadList';
import { Page } from '../../components/page/Page';
import { makeStyles, row } from '../../foundation/theme';
import type { PaymentDueDate } from '../../services/types/settings';
import { setDuration, usePaymentPeriod } from './usePaymentPeriod';

/** How long buyers may take to pay: the seller switches each term on or off. */
export function PaymentPeriod() {
  const styles = useStyles();
  // A list rather than a flag, so several terms can be switched at the same time, each with its
  // own loading sign.
  const { terms, busy, getData, onPressSwitch } = usePaymentPeriod();
  return (
    <Page title="Masa Pembayaran Tempo">
      <WrapperLoadList state={terms} onErrorPress={getData}>
        <View style={styles.list}>
          <Text style={styles.text}>
            Silahkan pilih masa pembayaran tempo yang tersedia di toko-mu.
          </Text>
          {terms.data.map((term, index) => (
            <Term
              key={term.duration ?? index}
              term={term}
              isBusy={busy.includes(term.duration)}
              onSwitch={(isActive) => onPressSwitch(term.duration, isActive)}
            />
          ))}
          <Text style={styles.text}>
            <Text style={styles.mark}>*</Text>
            Durasi pembayaran tempo 14 Hari, 30 Hari, dan 60 Hari wajib diaktifkan.
          </Text>
        </View>
      </WrapperLoadList>
    </Page>
  );
}

/**
 * onSwitch gets the state that is asked for, not the one that holds: pressing a term that is off
 * passes true.
 */
type TermProps = { term: PaymentDueDate; isBusy: boolean; onSwitch: (isActive: boolean) => void };

function Term({ term, isBusy, onSwitch }: TermProps) {
  // A flag that the reply leaves out counts as false, so such a term reads "Tidak Aktif" and can
  // be switched. With is_default the switch is locked and gets the asterisk that the footnote
  // explains.
  const { duration, is_active = false, is_default = false } = term;
  const styles = useStyles();
  return (
    <View style={styles.term}>
      <View style={styles.half}>
        <Text style={styles.caption}>Durasi</Text>
        <Text style={styles.duration}>{setDuration(duration)}</Text>
      </View>
      <View style={styles.half}>
        <Text style={styles.caption}>Status</Text>
        <View style={styles.status}>
          <ToggleMain
            active={is_active}
            disabled={is_default}
            isLoading={isBusy}
            onToggleChange={onSwitch}
            label={setDuration(duration)}
          />
          {!isBusy && <Text style={styles.text}>{is_active ? 'Aktif' : 'Tidak Aktif'}</Text>}
          {is_default && <Text style={styles.mark}>*</Text>}
        </View>
      </View>
    </View>
  );
}

const useStyles = makeStyles((c, text, card) => ({
  list: { gap: 12 },
  text: text.regular14,
  mark: { ...text.regular14, color: c.danger },
  term: {
    ...card,
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    // The switch's press area is higher than what is seen of it.
    paddingBottom: 4,
  },
  half: { flex: 1 },
  caption: { ...text.regular12, color: c.textAshen },
  duration: { ...text.bold14, marginTop: 12 },
  status: { ...row, gap: 8 },
}));
