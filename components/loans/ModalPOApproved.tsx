import { Text, View } from 'react-native';
import { ImagePoApprove } from '../../foundation/images';
import { makeStyles } from '../../foundation/theme';
import { Illustration } from '../base/Illustration';
import { ButtonMain } from '../buttons/ButtonMain';
import { Presented } from '../presenter/Presented';

type ModalPOApprovedProps = {
  visible: boolean;
  onPress: () => void;
  isLoading?: boolean;
  /** The feature's name. */
  page?: string;
};

/** Tells once that a kind of financing is open to the seller. Only "Ok" ends it. */
export function ModalPOApproved({ visible, onPress, isLoading, page }: ModalPOApprovedProps) {
  const styles = useStyles();
  return (
    <Presented visible={visible} kind="dialog" motion="fade" style={styles.card} label={page}>
      <Illustration source={ImagePoApprove} width={280} height={160} />
      <Text style={styles.text}>{`Anda sudah dapat menggunakan\nfitur ${page}!`}</Text>
      <View style={styles.row}>
        <ButtonMain inverse title="Ok" onPress={onPress} isLoad={isLoading} />
      </View>
    </Presented>
  );
}

const useStyles = makeStyles((c, text) => ({
  card: {
    alignItems: 'center',
    gap: 16,
    width: '100%',
    padding: 16,
    borderRadius: 8,
    backgroundColor: c.container,
  },
  text: { ...text.bold14, lineHeight: 21, textAlign: 'center' },
  row: { flexDirection: 'row', alignSelf: 'stretch' },
}));
