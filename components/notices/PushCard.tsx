import { Text, View } from 'react-native';
import { IconCloseX } from '../../foundation/icons/common';
import { makeStyles, useRoom } from '../../foundation/theme';
import { NoticeTray } from '../../platform/push/NoticeTray';
import { Press } from '../base/Press';
import { ButtonIcon } from '../buttons/ButtonIcon';

/** Under the page's header and the notice of a lost connection, whose buttons stay in reach. */
const TOP = 108;

/** A push message where no phone shows it. */
export function PushCard() {
  const styles = useStyles();
  const { width } = useRoom();
  return (
    <NoticeTray>
      {({ title, message, open, close }) => (
        <View role="alert" style={[styles.card, { width: width - 32 }]}>
          <Press style={styles.texts} onPress={open} aria-label={title || message}>
            <Text numberOfLines={2} style={styles.title}>
              {title || 'Vorna UMKM'}
            </Text>
            {message !== '' && (
              <Text numberOfLines={4} style={styles.message}>
                {message}
              </Text>
            )}
          </Press>
          <ButtonIcon
            icon={<IconCloseX width={20} height={20} />}
            onPress={close}
            look="square"
            label="Tutup pemberitahuan"
          />
        </View>
      )}
    </NoticeTray>
  );
}

const useStyles = makeStyles((c, text) => ({
  card: {
    flexDirection: 'row',
    marginTop: TOP,
    alignSelf: 'center',
    borderRadius: 8,
    backgroundColor: c.container,
    boxShadow: '0 2px 12px #00000040',
  },
  texts: { flex: 1, gap: 2, justifyContent: 'center', minHeight: 44, padding: 12 },
  title: text.bold14,
  message: { ...text.regular12, lineHeight: 18, color: c.textAshen },
}));
