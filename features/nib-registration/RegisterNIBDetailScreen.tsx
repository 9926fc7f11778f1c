import { ButtonMain } from '../../components/buttons/ButtonMain';
import { EmptyList } from '../../components/list/EmptyList';
import { WrapperLoadList } from '../../components/list/WrapperLoadList';
import { Page } from '../../components/page/Page';
import { useNav } from '../../core/navigation/navigation';
import { useOnLoss } from '../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { usePulled } from '../../core/state/usePulled';
import { asText } from '../../foundation/text';
import { hasMembers } from '../../foundation/values';
import { getRegisterNib } from './actions';
import { HeaderRegisterNIB } from './detail/HeaderRegisterNIB';
import { InfoRegisterNIB } from './detail/InfoRegisterNIB';
import { selectNib } from './selectors';

/** The seller's application for a business licence, and its state. */
export function RegisterNIBDetail() {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const nib = useAppSelector(selectNib);
  const load = () => dispatch(getRegisterNib());
  const pulled = usePulled(load);
  useOnLoss(nib.isSuccess || nib.isError, nib.isLoading, () => void load());
  const { data } = nib;
  const isRefused = asText(data.status).toLowerCase() === 'ditolak';
  return (
    <Page
      title="Detail Pendaftaran"
      {...pulled}
      footer={
        isRefused && (
          <ButtonMain
            title="Revisi & Ajukan kembali"
            onPress={() => nav.navigate('register-nib-form', { data })}
          />
        )
      }
    >
      <WrapperLoadList state={nib} onErrorPress={() => void load()}>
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
