/*
 * Fills the width and height given to it with a padded panel around one fixed line of text;
 * `visible` is its only input, and it reports nothing back.
 */
import { Text } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { Presented } from '../presenter/Presented';

export function ModalPreviewForm({ visible = false }: { visible?: boolean }) {
  const styles = useStyles();
  return (
    <Presented visible={visible} kind="dialog" motion="rise" style={styles.panel}>
      <Text style={styles.text}>Modal Form View</Text>
    </Presented>
  );
}

const useStyles = makeStyles((c, text) => ({
  panel: { width: '100%', height: '100%', padding: 16, backgroundColor: c.container },
  text: text.regular14,
}));
