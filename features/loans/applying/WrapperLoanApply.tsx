/*
 * Stands between the seller and the loan application until the documents show a usable tax number.
 * It reloads the documents on each focus and then shows a notice that the number is in review, a
 * link to its form, or the children. While the documents are unknown it shows their load instead,
 * since a failed request must not look like a missing number.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { WrapperLoadList } from '../../../components/list/WrapperLoadList';
import { useNav } from '../../../core/navigation/navigation';
import { useOnFocus } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { makeStyles, row } from '../../../foundation/theme';
import { getDocumentList } from '../../documents/actions';
import { InreviewDocument } from '../available/notices';
import { isNpwpInReview, missingNpwp } from './npwp';

/** Lets only sellers with an approved tax number go on; the others it leads to the form for it. */
export function WrapperLoanApply({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const styles = useStyles();
  const state = useAppSelector((app) => app.documentReducer);
  const documents = state.listDocument;
  const reload = () => void dispatch(getDocumentList());
  // Also on the way back from the form.
  useOnFocus(reload);

  // The list counts as known if it holds the tax number, or if no load is running or has failed. A
  // list with only refused documents left by another screen, followed by a failed load, stays
  // unknown.
  const { isLoading, isError, isSuccess, message } = state;
  // Another screen may have left only the documents of one status.
  const isKnown = documents.some(({ type }) => type === 'npwp_file') || !(isLoading || isError);
  if (isNpwpInReview(documents)) return <InreviewDocument />;
  // An empty list never leads to the form, even when the load is over. `form` holds the parameters
  // with which the form opens.
  const form = isKnown && documents.length > 0 ? missingNpwp(documents) : undefined;
  if (!form) {
    // An error overrides an earlier success, and an unknown list is passed as undefined, so that
    // the error and its retry show in place of the children.
    const load = { isLoading, isError, isSuccess: isSuccess && !isError, message };
    return (
      <WrapperLoadList
        state={{ ...load, data: isKnown ? documents : undefined }}
        onErrorPress={reload}
      >
        {children}
      </WrapperLoadList>
    );
  }
  return (
    <View style={styles.notice}>
      <Text style={styles.text}>
        Pastikan Anda sudah mengupload dokumen NPWP untuk mengakses halaman ini.
      </Text>
      <View style={styles.line}>
        <Text style={styles.text}>Klik</Text>
        <ButtonText title=" di sini " onPress={() => nav.navigate('documentForm', form)} />
        <Text style={styles.text}>untuk upload dokumen tersebut.</Text>
      </View>
    </View>
  );
}

const useStyles = makeStyles((_, text) => ({
  notice: { gap: 4, paddingVertical: 24 },
  line: { ...row, flexWrap: 'wrap', justifyContent: 'center' },
  text: { ...text.regular14, lineHeight: 21, textAlign: 'center' },
}));
