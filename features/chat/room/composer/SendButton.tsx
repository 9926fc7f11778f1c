/*
 * Draws the round button that sends the draft, grey while there is nothing to send and with a
 * spinner while a send is under way. It reads both conditions from the draft store itself, so the
 * composer around it need not render when they change.
 */
import { View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { Spinner } from '../../../../components/base/Spinner';
import { useViewStore } from '../../../../core/state/viewStore';
import { IconSend } from '../../../../foundation/icons';
import { disc, makeStyles, useColors } from '../../../../foundation/theme';
import type { DraftStore } from '../draft';

export function SendButton({ draft, onPress }: { draft: DraftStore; onPress: () => void }) {
  const colors = useColors();
  const styles = useStyles();
  // Text, file or place is enough, but a quote alone is not. As a boolean it stays the same from
  // the second letter on.
  const hasContent = useViewStore(draft, (now) => Boolean(now.text || now.file || now.location));
  const isSending = useViewStore(draft, (now) => now.isSending);
  return (
    <Press disabled={!hasContent} isBusy={isSending} onPress={onPress} aria-label="Kirim">
      <View style={[styles.disc, (!hasContent || isSending) && styles.grey]}>
        {isSending ? (
          <Spinner />
        ) : (
          <IconSend width={20} color={hasContent ? colors.container : colors.textInactive} />
        )}
      </View>
    </Press>
  );
}

const useStyles = makeStyles((c) => ({
  disc: { ...disc(44), backgroundColor: c.secondary },
  grey: { backgroundColor: c.card },
}));
