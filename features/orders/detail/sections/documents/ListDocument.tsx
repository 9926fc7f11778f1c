/*
 * Draws one document row: an icon, the title and up to three text buttons with bars between them.
 * The caller chooses the buttons by passing or omitting handlers, and the row keeps no state. The
 * group role and label tell screen readers which document the buttons belong to.
 */
import { Fragment } from 'react';
import { Text, View } from 'react-native';
import { ButtonText } from '../../../../../components/buttons/ButtonText';
import { IconDocument } from '../../../../../foundation/icons';
import { makeStyles, row } from '../../../../../foundation/theme';

type ListDocumentProps = {
  title: string;
  /** Each has its text button. */
  onTemplatePress?: () => void;
  onUploadPress?: () => void;
  onShowPress?: () => void;
};

/** One document of the order with what the seller can do with it. */
export function ListDocument(props: ListDocumentProps) {
  const styles = useStyles();
  // The order here is the order on screen, and the titles double as React keys, so they must stay
  // distinct.
  const actions: [title: string, onPress: (() => void) | undefined][] = [
    ['Template', props.onTemplatePress],
    ['Unggah', props.onUploadPress],
    ['Lihat', props.onShowPress],
  ];
  // Filtering comes before mapping so that the index counts only the buttons drawn. With upload
  // and view given, the row reads "Unggah | Lihat", without a bar in front.
  return (
    <View style={styles.row} role="group" aria-label={props.title}>
      <IconDocument width={20} height={20} />
      <Text style={styles.title}>{props.title}</Text>
      {actions
        .filter(([, onPress]) => onPress)
        .map(([title, onPress], index) => (
          <Fragment key={title}>
            {index > 0 && <Text style={styles.separator}>|</Text>}
            <ButtonText title={title} style={styles.action} onPress={onPress} />
          </Fragment>
        ))}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { ...row, gap: 8, minHeight: 32 },
  title: { ...text.regular12, flex: 1, lineHeight: 18 },
  action: { fontSize: 12 },
  separator: { ...text.regular12, color: c.textInactive },
}));
