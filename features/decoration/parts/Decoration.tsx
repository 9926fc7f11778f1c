/*
 * Shows a scaled preview of the store page with the banner form below it. The state lives in
 * `decoration`, which `useStoreDecoration` makes: the preview and `Upload` read the same
 * `bannerUri`, so a picture that was just picked reaches both before it is saved. The switch goes
 * through `handleToggleChange`, which saves on its own when there is a picture or when it is
 * turned off; a picked picture waits for the button that calls `handleSave`.
 */
import { use } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { FileImage } from '../../../components/base/FileImage';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { ToggleMain } from '../../../components/choices/ToggleMain';
import { InputImageMain } from '../../../components/media/InputImageMain';
import { PageEnd } from '../../../components/page/pageEnd';
import { makeStyles, row } from '../../../foundation/theme';
import type { StoreDecorationForm } from '../useStoreDecoration';
import { HeaderDecoration, type Platform } from './HeaderDecoration';

type DecorationProps = { platform: Platform; decoration: StoreDecorationForm };

/** A miniature of the store page, and the banner under it. */
export function Decoration({ platform, decoration }: DecorationProps) {
  const { isActive, isSaving, bannerUri } = decoration;
  const styles = useStyles();
  // Replaces the bottom part of the body's `padding: 24`, so a `PageEnd` of 0 gives the same 24 as
  // the other sides and a `PageEnd` of 34 gives 58.
  const paddingBottom = use(PageEnd) + 24;
  return (
    <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
      <HeaderDecoration platform={platform} imageUrl={bannerUri} data={decoration.profile.data} />
      <View style={[styles.body, { paddingBottom }]}>
        <View style={styles.row}>
          <Text style={styles.title}>Banner Toko</Text>
          <ToggleMain
            label="Banner Toko"
            active={isActive}
            isLoading={isSaving}
            onToggleChange={decoration.handleToggleChange}
          />
        </View>
        {isActive && <Upload {...decoration} />}
      </View>
    </ScrollView>
  );
}

/**
 * Mounted only while the form's switch is on; a picked picture survives switching off, since it is
 * held by the form and not here. An empty pick is dropped before `onImageChange`, so the banner
 * that is there stays.
 */
function Upload({ upload, bannerUri, canSave, isSaving, handleSave }: StoreDecorationForm) {
  const styles = useStyles();
  return (
    <View style={styles.upload}>
      <InputImageMain
        type="crop"
        placeholder="Tap untuk unggah gambar"
        message={upload.message}
        onImageChange={(picked) => picked && upload.onImageChange(picked)}
      />
      <Text style={styles.hint}>Upload banner berukuran 1200x300px, maksimal 10mb.</Text>
      {Boolean(bannerUri) && (
        <FileImage source={{ uri: bannerUri }} aria-label="Banner toko" style={styles.banner} />
      )}
      <View style={styles.row}>
        <ButtonMain
          title="Simpan"
          disabled={!canSave}
          isLoad={isSaving}
          onPress={() => void handleSave()}
        />
      </View>
    </View>
  );
}

/**
 * The banner's `aspectRatio` of 4 is that of the requested picture, 1200 / 300, so at a width of
 * 320 it is 80 high.
 */
const useStyles = makeStyles((c, text) => ({
  page: { flex: 1 },
  body: { gap: 12, padding: 24 },
  row: { ...row, justifyContent: 'space-between' },
  title: text.bold14,
  upload: { gap: 24 },
  hint: { ...text.regular12, color: c.textInactive },
  banner: { width: '100%', aspectRatio: 4, borderRadius: 4, backgroundColor: c.border },
}));
