import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonCard } from '../../../../components/buttons/ButtonCard';
import { IconCamera, IconDocument, IconGallery } from '../../../../foundation/icons';
import { centred, makeStyles, useColors } from '../../../../foundation/theme';
import type { ChatFile } from '../../types';
import { pickFile, type PICKS } from './pickFile';

const TILES = [
  { from: 'camera', title: 'Kamera', Icon: IconCamera },
  { from: 'gallery', title: 'Galeri', Icon: IconGallery },
  { from: 'document', title: 'Dokumen', Icon: IconDocument },
] satisfies { from: keyof typeof PICKS; [look: string]: unknown }[];

/** Where a file for the chat comes from. */
export function AttachMenu({ onPick }: { onPick: (file: ChatFile) => void }) {
  const { secondary } = useColors();
  const styles = useStyles();
  const [error, setError] = useState('');
  const pick = async (from: keyof typeof PICKS) => {
    const picked = await pickFile(from);
    if (picked.file) onPick(picked.file);
    else if (picked.error) setError(picked.error);
  };
  return (
    <View style={styles.menu}>
      <View style={styles.tiles}>
        {TILES.map(({ from, title, Icon }) => (
          <ButtonCard
            key={from}
            title={title}
            icon={<Icon color={secondary} />}
            styleContent={styles.icon}
            onPress={() => void pick(from)}
          />
        ))}
      </View>
      {Boolean(error) && <Text style={styles.error}>{error}</Text>}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  menu: { gap: 8, padding: 16 },
  tiles: { flexDirection: 'row', justifyContent: 'space-evenly' },
  icon: { ...centred, width: 48, height: 48, borderRadius: 24, backgroundColor: c.containerMilky },
  error: { ...text.regular12, textAlign: 'center', color: c.danger },
}));
