/*
 * Draws the photo editor; its state and its arithmetic come from `useImageEditor`. Until the
 * photo's size is known, a plain box stands in for the crop area, and it carries a message if the
 * size couldn't be read. Saving and turning stay disabled as long as there is no size to work
 * with.
 */
import { Text, View } from 'react-native';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { ButtonText } from '../../components/buttons/ButtonText';
import { Page } from '../../components/page/Page';
import type { ScreenProps } from '../../core/navigation/navigation';
import { IconRotate } from '../../foundation/icons';
import { makeStyles, useColors } from '../../foundation/theme';
import { QuickPresses } from '../../platform/input/pressPlaces';
import { CropArea } from './editor/CropArea';
import { useImageEditor } from './editor/useImageEditor';

/** Cuts a freshly picked photo to the banner's shape, and hands it to the screen that asked. */
export function ImageEditor({ route }: ScreenProps<'image-editor'>) {
  const styles = useStyles();
  const { text } = useColors();
  // `picture` is undefined both while loading and after a failure; `hasFailed` tells the two
  // apart. `area` holds the remaining props of `CropArea` and is spread into it.
  const { picture, hasFailed, area, height, ...editor } = useImageEditor(route);
  // The page itself doesn't scroll: a drag here moves the picture. The empty box gets the crop
  // area's height, so the button below keeps its place when the photo appears.
  return (
    <Page
      white
      scrolls={false}
      title="Edit Foto"
      footer={
        <ButtonMain
          title="Simpan"
          disabled={!picture}
          isLoad={editor.isSaving}
          onPress={editor.save}
        />
      }
    >
      {picture ? (
        <CropArea {...area} picture={picture} height={height} />
      ) : (
        <View style={[styles.empty, { height }]}>
          {hasFailed && (
            <Text style={styles.message}>Foto tidak dapat dimuat, silakan pilih foto lain.</Text>
          )}
        </View>
      )}
      <View style={styles.rotate}>
        <QuickPresses>
          <ButtonText
            title="Putar"
            disabled={!picture}
            iconLeft={<IconRotate width={16} height={16} color={text} />}
            style={styles.label}
            onPress={editor.rotate}
          />
        </QuickPresses>
      </View>
    </Page>
  );
}

const useStyles = makeStyles((c, text) => ({
  empty: { justifyContent: 'center', padding: 16, backgroundColor: c.border },
  message: { ...text.regular14, textAlign: 'center' },
  rotate: { alignItems: 'center', marginTop: 24 },
  label: text.regular12,
}));
