import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { NoticeBox } from '../badges/NoticeBox';
import { LoaderComponent } from '../base/LoaderComponent';
import { ButtonMain } from '../buttons/ButtonMain';
import { Page } from '../page/Page';

const NOTICE =
  'Perubahan yang Anda lakukan belum aktif hingga diverifikasi oleh Administrator Vorna UMKM. Pastikan perubahan data perusahaan Anda sudah benar.';

type RegisterFormProps = {
  title: string;
  /** That the admins look at it first, or another text. */
  notice?: boolean | string;
  /** Off where the seller must fill it in first. */
  hasBack?: boolean;
  isLoading: boolean;
  /** Nothing can be pressed while it loads or saves. */
  blocks?: boolean;
  /** The button shows a spinner in place of "Loading...". */
  spins?: boolean;
  canSave?: boolean;
  onSave: () => void;
  /** The fields. */
  children: ReactNode;
};

/** The form that adds a record to a register or changes one. */
export function RegisterForm(props: RegisterFormProps) {
  const { title, notice = false, isLoading, canSave = true, onSave } = props;
  const { blocks = false, spins = false } = props;
  const styles = useStyles();
  return (
    <Page
      title={title}
      hasBack={props.hasBack}
      white
      contentStyle={styles.fields}
      footer={
        <ButtonMain
          title={isLoading && !spins ? 'Loading...' : 'Simpan'}
          isLoad={isLoading && spins}
          disabled={(isLoading && !spins) || !canSave}
          onPress={onSave}
        />
      }
    >
      {Boolean(notice) && (
        <NoticeBox>
          <Text style={styles.text}>{notice === true ? NOTICE : notice}</Text>
        </NoticeBox>
      )}
      {props.children}
      <LoaderComponent loading={blocks && isLoading} />
    </Page>
  );
}

const useStyles = makeStyles((_, text) => ({
  fields: { gap: 20 },
  text: text.regular12,
}));
