/*
 * Shows a miniature of the store page for desktop and for mobile, one tab each, with the banner's
 * switch and upload form below. A single form from `useStoreDecoration` is made above the tabs and
 * handed down, so both tabs work on the same banner and the same saving state. The upload part is
 * there only while the banner is switched on.
 */
import { use, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { FileImage } from '../../components/base/FileImage';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { ToggleMain } from '../../components/choices/ToggleMain';
import { WrapperLoadList } from '../../components/list/WrapperLoadList';
import { InputImageMain } from '../../components/media/InputImageMain';
import { Page } from '../../components/page/Page';
import { PageEnd } from '../../components/page/pageEnd';
import { TabView } from '../../components/tabs/TabView';
import { makeStyles, row } from '../../foundation/theme';
import { HeaderDecoration, type Platform } from './parts/HeaderDecoration';
import { useStoreDecoration, type StoreDecorationForm } from './useStoreDecoration';

/**
 * `as const` keeps the keys as literals; as plain strings they wouldn't fit the `platform` that
 * `Decoration` takes.
 */
const TABS = [
  { key: 'desktop', title: 'Desktop' },
  { key: 'mobile', title: 'Mobile' },
] as const;

/** How the store page looks to buyers, and its banner. */
export function StoreDecoration() {
  const [index, setIndex] = useState(0);
  // Held here and not in `Decoration`, so changing tabs neither loses a chosen picture nor gives
  // each tab a form of its own.
  const decoration = useStoreDecoration();
  return (
    <Page white scrolls={false} title="Dekorasi Toko">
      <WrapperLoadList state={decoration.profile} onErrorPress={decoration.reload}>
        <TabView
          tabs={TABS}
          index={index}
          onIndexChange={setIndex}
          pages="near"
          renderPage={({ key }) => <Decoration platform={key} decoration={decoration} />}
        />
      </WrapperLoadList>
    </Page>
  );
}

type DecorationProps = { platform: Platform; decoration: StoreDecorationForm };

/** A miniature of the store page, and the banner under it. */
function Decoration({ platform, decoration }: DecorationProps) {
  // The same `bannerUri` goes to the miniature and, through `Upload`, to the picture under the
  // form, so the two agree.
  const { isActive, isSaving, bannerUri } = decoration;
  const styles = useStyles();
  // Overrides the bottom part of the body's padding of 24. If the page's end takes 34 points, the
  // content stops 58 above the edge.
  const paddingBottom = use(PageEnd) + 24;
  // Each tab scrolls by itself, since the page around the tabs doesn't.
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
            onToggleChange={(isNowActive) => void decoration.handleToggleChange(isNowActive)}
          />
        </View>
        {isActive && <Upload {...decoration} />}
      </View>
    </ScrollView>
  );
}

/**
 * An empty pick is dropped before it reaches the form, so it can't clear a picture chosen earlier.
 * Whether there is anything to save is the form's decision, through `canSave`.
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
 * The banner's ratio of 4 is that of the 1200x300 in the hint, and of the editor's frame: 312
 * points wide gives 78 high.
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
