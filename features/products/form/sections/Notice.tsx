/*
 * Puts its children into one styled Text inside a `NoticeBox`, so strings and nested Text suit it
 * best, with a warning icon in front unless `withoutIcon` is set.
 */
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { NoticeBox } from '../../../../components/badges/NoticeBox';
import { IconInfoWarn } from '../../../../foundation/icons';
import { makeStyles } from '../../../../foundation/theme';

type NoticeProps = { withoutIcon?: boolean; children: ReactNode };

/** What the seller should know of a field. */
export function Notice({ withoutIcon = false, children }: NoticeProps) {
  const styles = useStyles();
  return (
    <NoticeBox icon={withoutIcon ? null : <IconInfoWarn />}>
      <Text style={styles.text}>{children}</Text>
    </NoticeBox>
  );
}

const useStyles = makeStyles((_, text) => ({ text: { ...text.regular12, lineHeight: 18 } }));
