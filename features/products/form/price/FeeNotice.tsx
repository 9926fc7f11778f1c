/*
 * Picks one of two fee texts by `isNewFee` and follows it with a link that navigates to
 * 'managementFee'.
 */
import { Text } from 'react-native';
import { TextLink } from '../../../../components/base/TextLink';
import { useNav } from '../../../../core/navigation/navigation';
import { makeStyles } from '../../../../foundation/theme';
import { Notice } from '../sections/Notice';

type FeeNoticeProps = {
  isNewFee: boolean;
  /** Its text until the new fee. */
  before: string;
  /**
   * Goes only after the new text; `before` is shown just as it is passed.
   */
  end?: string;
};

/** Says that the seller's fee has changed, and leads to the fees. */
export function FeeNotice({ isNewFee, before, end = '' }: FeeNoticeProps) {
  const nav = useNav();
  const styles = useStyles();
  // The strings stand in braces because JSX drops spaces at line ends, and the words would run
  // into the bold one.
  const change = (
    <>
      {'Mulai 1 Oktober 2024  terdapat '}
      <Text style={styles.bold}>perubahan</Text>
      {` biaya transaksi penjual${end}`}
    </>
  );
  return (
    <Notice withoutIcon>
      {isNewFee ? change : before}
      <TextLink style={styles.link} onPress={() => nav.navigate('managementFee')}>
        {' Lihat Selengkapnya'}
      </TextLink>
    </Notice>
  );
}

const useStyles = makeStyles((c, text) => ({
  bold: text.bold12,
  link: { ...text.bold12, color: c.secondary },
}));
