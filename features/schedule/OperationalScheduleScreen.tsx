/*
 * Shows the store's holiday, whether planned or already running, and offers to set, change or end
 * it. State and actions come from `useOperationalSchedule`. The wording and the buttons depend on
 * whether there is a first closing day, not on the schedule's `is_closed`.
 */
import { StyleSheet, View } from 'react-native';
import { LoaderComponent } from '../../components/base/LoaderComponent';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { DeletionQuestion } from '../../components/dialogs/DeletionQuestion';
import { WrapperLoadList } from '../../components/list/WrapperLoadList';
import { Page } from '../../components/page/Page';
import { dateFormatter } from '../../foundation/dates';
import { VornaText } from '../../kit';
import { useOperationalSchedule } from './useOperationalSchedule';

/**
 * For a store on Jakarta's time, "2024-08-05T02:00:00.000Z" becomes "Senin, 05 Agustus 2024".
 */
const dayText = (day: string | undefined) => dateFormatter(day ?? null, 'dddd, DD MMMM YYYY');

/** When the store is on holiday: buyers can't order then. */
export function OperationalSchedule() {
  // An open question carries the busy state itself, so the page's loader holds back meanwhile.
  const { operationalSchedule, isPlanned, isLoading, failure, ...actions } =
    useOperationalSchedule();
  // A schedule not loaded yet, a null `close_date` and an empty one come to the same: no first
  // day, no holiday. The dates are drawn outside the load wrapper, so they stay on screen when a
  // later load fails.
  const [first, last] = operationalSchedule?.close_date ?? [];
  return (
    <Page title="Jadwal Operasional Toko" white>
      <VornaText variant="BodyLargeBold">Tanggal Libur</VornaText>
      {Boolean(first) && (
        <VornaText variant="BodySmallBold">{`${dayText(first)} - ${dayText(last)}`}</VornaText>
      )}
      <WrapperLoadList
        state={{ isError: failure !== undefined, message: failure, data: operationalSchedule }}
        onErrorPress={actions.load}
      >
        <VornaText variant="BodySmallRegular">
          {first
            ? 'Pembeli tidak bisa melakukan pembelian selama kamu libur.'
            : 'Atur jadwal tokomu libur, pembeli tidak bisa melakukan pembelian selama kamu libur.'}
        </VornaText>
        <View style={styles.buttons}>
          {Boolean(first) && (
            <ButtonMain
              inverse
              title={isPlanned ? 'Batalkan Libur' : 'Buka Toko'}
              onPress={actions.openStoreButtonTapped}
            />
          )}
          <ButtonMain
            inverse
            title={first ? 'Ubah Tanggal Libur' : 'Atur Tanggal Libur'}
            onPress={actions.navigateToSetHolidayDate}
          />
        </View>
      </WrapperLoadList>
      <DeletionQuestion
        {...actions.question}
        title="Batalkan Libur"
        desc="Apakah yakin akan membatalkan libur yang sudah diatur?"
      />
      <LoaderComponent loading={isLoading && !actions.question.opened} />
    </Page>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: 12 } });
