import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { makeStyles, normalize } from '../../foundation/theme';
import { ButtonMain } from '../buttons/ButtonMain';
import { Sheet } from '../sheets/Sheet';
import { CategoryFields, type CategoryFieldsProps } from './CategoryFields';

type CategoryFilterProps = CategoryFieldsProps & {
  visible: boolean;
  onSubmit: () => void;
  /** Stays open. */
  onReset: () => void;
  /** The sheet was swiped away, or left by a tap beside it. */
  onDismiss: () => void;
  onBack: () => void;
  /** Further sections, each below a `FilterBand`. */
  children?: ReactNode;
};

/** The sheet that filters a list of products. */
export function CategoryFilter(props: CategoryFilterProps) {
  const { visible, onSubmit, onReset, onDismiss, onBack, children, ...fields } = props;
  const styles = useStyles();
  return (
    <Sheet
      visible={visible}
      title="Filter"
      closeText="Reset"
      onClose={onReset}
      onBackdrop={onDismiss}
      onSwipe={onDismiss}
      onBack={onBack}
      height={normalize(450, 'height')}
      isWide
      footer={<ButtonMain title="Tampilkan Hasil" onPress={onSubmit} />}
    >
      <FilterBand title="Kategori" />
      <View style={styles.section}>
        <CategoryFields {...fields} />
      </View>
      {children}
    </Sheet>
  );
}

/** The heading of a section. */
export function FilterBand({ title }: { title: string }) {
  const styles = useStyles();
  return <Text style={styles.band}>{title}</Text>;
}

const useStyles = makeStyles((c, text) => ({
  section: { padding: 16 },
  band: {
    ...text.semiBold14,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: c.containerInactive,
  },
}));
