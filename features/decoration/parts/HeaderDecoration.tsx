/*
 * Draws a fixed-size miniature of the store page in one of two layouts, chosen by `platform`.
 * Screenshots stand in for the parts that don't vary, and `Identity` and `Summary` fill in the
 * store's own data between them. The banner strip takes its picture from `imageUrl` but its
 * visibility from `data`, so the two can be at different stages of a save.
 */
import { Image, View } from 'react-native';
import { FileImage } from '../../../components/base/FileImage';
import { IMAGE_OSS } from '../../../foundation/illustrations';
import {
  ImageBtnMobile,
  ImageBtnWebsite,
  ImageFilterMobile,
  ImageHeaderMobile,
  ImageTabMobile,
} from '../../../foundation/images';
import { makeStyles, outlined, row } from '../../../foundation/theme';
import type { StoreDecorationProfile } from '../../../services/types/settings';
import { Identity, Summary } from './StoreBlock';

export type Platform = 'desktop' | 'mobile';

type HeaderDecorationProps = {
  platform: Platform;
  /** The banner's. */
  imageUrl: string;
  /**
   * What was last loaded, while `imageUrl` may already be a picture that isn't saved yet.
   */
  data: StoreDecorationProfile;
};

/** The store page in small, as buyers see it in a browser or on the phone. */
export function HeaderDecoration({ platform, imageUrl, data }: HeaderDecorationProps) {
  // The strip needs `is_banner_active === true` in the loaded profile. The `{}` held before the
  // first load therefore shows none, and flipping the form's switch alters the preview only once
  // `data` brings the new value. The whole drawing is `aria-hidden`, because a screen reader would
  // otherwise read out its tiny texts as if they were page content.
  const styles = useStyles();
  const isMobile = platform === 'mobile';
  return (
    <View style={styles.band} aria-hidden>
      <View style={[styles.frame, isMobile ? styles.phone : styles.browser]}>
        <Image
          source={isMobile ? ImageHeaderMobile : { uri: IMAGE_OSS.HeaderWebsite }}
          style={isMobile ? styles.phoneTop : styles.browserTop}
        />
        <View style={isMobile ? styles.phoneBody : styles.browserBody}>
          {data.is_banner_active === true && (
            <View style={styles.banner}>
              <FileImage
                source={{ uri: imageUrl }}
                resizeMode="stretch"
                style={isMobile ? styles.phoneBanner : styles.browserBanner}
              />
            </View>
          )}
          {isMobile ? (
            <>
              <View style={styles.row}>
                <Identity data={data} logoSide={20.5} />
                <Image source={ImageBtnMobile} style={styles.phoneButton} resizeMode="contain" />
              </View>
              <View style={styles.line} />
              <Summary data={data} />
              <View style={styles.end} />
              <Image source={ImageTabMobile} style={styles.phoneTabs} resizeMode="contain" />
              <Image source={ImageFilterMobile} style={styles.phoneFilter} resizeMode="contain" />
            </>
          ) : (
            <>
              <View style={[styles.row, styles.outlined]}>
                <Identity data={data} logoSide={22.5} />
                <Summary data={data} />
                <Image source={ImageBtnWebsite} style={styles.browserButton} resizeMode="contain" />
              </View>
              <Image source={{ uri: IMAGE_OSS.BodyWebsite }} style={styles.goods} />
            </>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * The sizes depend on each other, so change them together. On the phone, 152 less 5 of padding on
 * both sides and the strip's border of 2 on both sides leaves 138, the width of `phoneBanner`.
 * Both banners keep the ratio of 4: 138 / 34.5 and 250 / 62.5. `end` is 110% of the 142 inside the
 * padding, about 156, so it runs past the padding to both edges and the frame's `overflow` cuts
 * the rest. The band's `maxHeight` crops a page that is taller.
 */
const useStyles = makeStyles((c) => ({
  band: {
    alignItems: 'center',
    overflow: 'hidden',
    maxHeight: 220,
    paddingTop: 14,
    backgroundColor: c.card,
  },
  frame: { overflow: 'hidden', borderRadius: 6, backgroundColor: c.container },
  phone: { width: 152 },
  browser: { width: 293 },
  phoneTop: { width: 152, height: 40 },
  browserTop: { width: 293, height: 16 },
  phoneBody: { padding: 5 },
  browserBody: { paddingHorizontal: 20, paddingVertical: 8 },
  banner: {
    alignItems: 'center',
    overflow: 'hidden',
    marginBottom: 4,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: c.danger,
    backgroundColor: c.border,
  },
  phoneBanner: { width: 138, height: 34.5 },
  browserBanner: { width: 250, height: 62.5 },
  row: { ...row, justifyContent: 'space-between' },
  outlined: { ...outlined(c), padding: 2, borderRadius: 2 },
  line: { height: 1, marginVertical: 2, backgroundColor: c.border },
  end: { alignSelf: 'center', width: '110%', height: 2, marginTop: 2, backgroundColor: c.border },
  phoneButton: { width: 30, height: 20 },
  browserButton: { width: 35, height: 10 },
  phoneTabs: { width: '100%', height: 14 },
  phoneFilter: { width: '100%', height: 20 },
  goods: { width: '100%', height: 85, marginTop: 4 },
}));
