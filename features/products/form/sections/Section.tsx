import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { makeStyles, row } from '../../../../foundation/theme';

type SectionProps = {
  title: string;
  /** Beside the title. */
  tag?: ReactNode;
  /** At the right end of the title's row. */
  end?: ReactNode;
  children: ReactNode;
};

/** A part of the product form, on white. Its children get room between them. */
export function Section({ title, tag, end, children }: SectionProps) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {tag}
        <View style={styles.end}>{end}</View>
      </View>
      {children}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  section: { gap: 16, padding: 16, backgroundColor: c.container },
  row: { ...row, gap: 8 },
  title: text.bold16,
  end: { flex: 1, alignItems: 'flex-end' },
}));
