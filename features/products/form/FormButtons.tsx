import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { ButtonMain } from '../../../components/basic';
import { IconChevronRight } from '../../../foundation/icons';
import { makeStyles } from '../../../foundation/theme';
import type { Next } from './useResult';

type FormButtonsProps = {
  isBusy: boolean;
  /** What the form lacks first. */
  missing: string | undefined;
  showMissing: () => void;
  onSave: (next: Next) => void;
  onPublish: () => void;
  /** Of a stored product: whether buyers see it. */
  isPublished?: boolean;
};

/** A new product can make way for another; a stored one can be put on sale, or taken off it. */
export function FormButtons(props: FormButtonsProps) {
  const { isBusy, missing, showMissing, onSave, isPublished } = props;
  const styles = useStyles();
  const isBlocked = missing !== undefined;
  return (
    <View style={styles.foot}>
      {isBlocked && !isBusy && <MissingLine name={missing} onPress={showMissing} />}
      <View style={styles.buttons}>
        {isPublished === undefined ? (
          <ButtonMain
            inverse
            title="Simpan & Tambah Baru"
            disabled={isBlocked}
            isLoad={isBusy}
            onPress={() => onSave('another')}
          />
        ) : (
          <ButtonMain
            inverse
            title={isPublished ? 'Unpublish' : 'Publish'}
            isLoad={isBusy}
            onPress={props.onPublish}
          />
        )}
        <ButtonMain
          title="Simpan"
          disabled={isBlocked}
          isLoad={isBusy}
          onPress={() => onSave('list')}
        />
      </View>
    </View>
  );
}

/** Says why "Simpan" waits, and leads there. */
function MissingLine({ name, onPress }: { name: string; onPress: () => void }) {
  const styles = useStyles();
  return (
    <Press style={styles.line} onPress={onPress}>
      <Text style={styles.text}>{`Lengkapi ${name}`}</Text>
      <IconChevronRight width={16} height={16} color={styles.text.color} />
    </Press>
  );
}

const useStyles = makeStyles((c, text) => ({
  foot: { flex: 1 },
  buttons: { flexDirection: 'row', gap: 12 },
  // High enough for a finger; the footer's own room is part of it.
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 44,
    marginTop: -12,
  },
  text: { ...text.semiBold12, flexShrink: 1, color: c.secondary },
}));
