import { useState } from 'react';
import { RegisterPage } from '../../components/register/RegisterPage';
import type { ScreenProps } from '../../core/navigation/navigation';
import { useOnArrival, useOnLoss } from '../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector, type Thunk } from '../../core/state/appState';
import type { ApprovalQuery } from '../../core/state/approvalList';
import { refusal, type Outcome } from '../../core/state/outcome';
import { getRegisterNib } from '../nib-registration/actions';
import { selectNib } from '../nib-registration/selectors';
import { DocumentCard } from './DocumentCard';
import { getDocumentList } from './actions';
import { isCertificate, useCertificate, type ListedDocument } from './certificate';
import { documentFacts, reviewOf } from './documentDetail';
import { documents } from './register';
import { useChangeDocument } from './useChangeDocument';

/** The other screens take a refused list for an empty one; here the seller reads why it is empty. */
const loadAloud =
  (query?: ApprovalQuery, onLoaded?: () => void): Thunk<Promise<Outcome>> =>
  async (dispatch) => {
    const outcome = await dispatch(getDocumentList(query, 'init', onLoaded));
    return outcome.ok && !outcome.reply.data ? refusal(outcome.reply) : outcome;
  };

/** The papers that a company must or can show to the marketplace. */
export function Document({ route }: ScreenProps<'document'>) {
  const dispatch = useAppDispatch();
  const change = useChangeDocument();
  const [hasAll, setAll] = useState(false);
  const certificate = useCertificate(hasAll);
  const nib = useAppSelector(selectNib);
  useOnArrival(() => void dispatch(getRegisterNib()));
  useOnLoss(nib.isSuccess || nib.isError, nib.isLoading, () => void dispatch(getRegisterNib()));
  return (
    <RegisterPage
      route={route}
      title="Dokumen"
      register={{
        ...documents,
        load: (query) => loadAloud(query, () => setAll(query?.approval_status === undefined)),
      }}
      hasTabs
      hasPages={false}
      covers="all"
      keepsRows
      isQuiet
      pulls="init"
      guest={certificate}
      edit={{ text: 'Ubah', onPress: change }}
      removal={{
        title: 'Hapus Dokumen',
        question: 'Apakah yakin akan menghapus dokumen ini?',
        isAllowed: (document) => !isCertificate(document),
      }}
      opens="detail"
      renderCard={renderCard}
      detail={{ title: 'Detail Dokumen', unchanged: '-', facts: documentFacts }}
      reviewed={reviewOf}
      idOf={({ type }) => type}
    />
  );
}

const renderCard = (document: ListedDocument, open: () => void) => (
  <DocumentCard document={document} onDetail={open} />
);
