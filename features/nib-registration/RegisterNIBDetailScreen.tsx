import { useEffect, useState } from 'react';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { EmptyList } from '../../components/list/EmptyList';
import { WrapperLoadList } from '../../components/list/WrapperLoadList';
import { Page } from '../../components/page/Page';
import { useNav } from '../../core/navigation/navigation';
import { useOnLoss } from '../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { asText } from '../../foundation/text';
import { hasMembers } from '../../foundation/values';
import { getRegisterNib } from './actions';
import { HeaderRegisterNIB } from './detail/HeaderRegisterNIB';
import { InfoRegisterNIB } from './detail/InfoRegisterNIB';
import { selectNib } from './selectors';

/** The seller's application for a business licence, and its state. */
export function RegisterNIBDetail() {
  const nav = useNav();
  const { nib, load, refresh, isRefreshing } = useSubmission();
  const { data } = nib;
  const isRefused = asText(data.status).toLowerCase() === 'ditolak';
  return (
    <Page
      title="Detail Pendaftaran"
      onRefresh={refresh}
      isRefreshing={isRefreshing}
      footer={
        isRefused && (
          <ButtonMain
            title="Revisi & Ajukan kembali"
            onPress={() => nav.navigate('register-nib-form', { data })}
          />
        )
      }
    >
      <WrapperLoadList state={nib} onErrorPress={load}>
        {hasMembers(data) ? (
          <>
            <HeaderRegisterNIB data={data} />
            <InfoRegisterNIB data={data} />
          </>
        ) : (
          <EmptyList title="Belum ada data apapun." />
        )}
      </WrapperLoadList>
    </Page>
  );
}

function useSubmission() {
  const dispatch = useAppDispatch();
  const nib = useAppSelector(selectNib);
  const [isPulled, setPulled] = useState(false);
  const load = () => void dispatch(getRegisterNib());
  useEffect(() => {
    void dispatch(getRegisterNib());
  }, [dispatch]);
  useOnLoss(nib.isSuccess || nib.isError, nib.isLoading, load);
  return {
    nib,
    load,
    refresh: () => {
      setPulled(true);
      void dispatch(getRegisterNib()).then(() => setPulled(false));
    },
    isRefreshing: isPulled && nib.isLoading,
  };
}
