/*
 * Puts together all that stands above the reviews, from one product and a few values of the
 * signed-in seller. The product's assets are split by type: pictures and videos go to the
 * carousel, videos get a section each as well, and files are listed under the description. The
 * facts pass through the functions of productFacts first, so the sections below receive texts
 * ready to show. Fallbacks for missing data are chosen here rather than in those sections.
 */
import { Text, View } from 'react-native';
import { FoldingText } from '../../../components/base/FoldingText';
import { selectSeller, selectUser } from '../../../core/session/selectors';
import { useJasaActive } from '../../../core/session/useJasaActive';
import { useAppSelector } from '../../../core/state/appState';
import { getExtFile } from '../../../foundation/files';
import { centred, lineBelow, makeStyles, outlined } from '../../../foundation/theme';
import type { StoreFigures } from '../../../services/types/dashboard';
import type { ProductAsset, ProductDetail } from '../../../services/types/product';
import { DocumentIcon } from '../DocumentIcon';
import { ImageCarousel, ProductVideo } from './ImageCarousel';
import { InfoProduct } from './InfoProduct';
import { ProductHead } from './ProductHead';
import { SellerProduct } from './SellerProduct';
import { sizeOf, stockOf, weightOf } from './productFacts';

type ProductSectionsProps = { product: ProductDetail; rating: number; figures?: StoreFigures };

/** The page of a product down to its reviews. */
export function ProductSections({ product, rating, figures }: ProductSectionsProps) {
  const styles = useStyles();
  // Read once and handed to both the head and the table, so that they agree on whether the product
  // is a service.
  const jasaActive = useJasaActive();
  const seller = useAppSelector(selectSeller);
  // Selecting the name alone means that a change elsewhere in the user does not render this page
  // again. Each step is optional, as a profile may lack a province.
  const province = useAppSelector((state) => selectUser(state).profile?.province?.name);
  // An absent list of assets becomes an empty one, so the filters below can run and the carousel
  // shows its placeholder.
  const { assets = [], description } = product;
  // The videos are kept apart because they appear twice: as pages of the carousel and as sections
  // at the end.
  const videos = assets.filter(({ type }) => type === 'video');
  // The carousel must be given only pictures and videos. It treats whatever is not an image as a
  // video, so a document let through would become a film page and raise the page count. The brand
  // uses `||` because an empty string should also read "-", whereas `??` replaces just null and
  // undefined: a minimum purchase of 0 stays 0, and null becomes 1. The files depend on the flag
  // and on there being any, not on the product's type.
  return (
    <>
      <ImageCarousel data={assets.filter(({ type }) => type === 'image' || type === 'video')} />
      <ProductHead product={product} rating={rating} jasaActive={jasaActive} />
      <View style={styles.section}>
        <SellerProduct
          name={seller?.name}
          address={province}
          ava={seller?.logo}
          rating={figures?.seller_rating ?? '-'}
          follower="-"
          chatPerformance={figures?.total_order ?? '10RB+'}
        />
      </View>
      <View style={styles.section}>
        <InfoProduct
          stock={stockOf(product)}
          category={product.category?.parent?.name ?? 'Nama produk'}
          brand={product.brand || '-'}
          minimumPurchase={product.min_purchase ?? 1}
          unit={product.unit}
          unitWeight={weightOf(product)}
          sizeDimension={sizeOf(product)}
          type={product.product_type}
          jasaActive={jasaActive}
        />
      </View>
      <View style={styles.section}>
        <Text style={styles.title}>Deskripsi</Text>
        {Boolean(description) && (
          <FoldingText more="Selengkapnya" less="Lebih sedikit">
            {description}
          </FoldingText>
        )}
        {jasaActive && (
          <ProductFiles files={assets.filter(({ type }) => type === 'product_file')} />
        )}
      </View>
      {videos.map(({ asset_ref }, index) => (
        <View key={`${index} ${asset_ref}`} style={styles.section}>
          <Text style={styles.title}>Video</Text>
          <ProductVideo uri={asset_ref} />
        </View>
      ))}
    </>
  );
}

/** The documents that go with a service. */
function ProductFiles({ files }: { files: readonly ProductAsset[] }) {
  // The styles are read before the early return, so that the hook runs on each render whether or
  // not there are files.
  const styles = useStyles();
  if (files.length === 0) return null;
  return (
    <View style={styles.files}>
      {files.map(({ asset_ref = '' }, index) => {
        // DocumentIcon picks the icon from this ending, and the caption repeats it. The index in
        // the key keeps two files with the same reference apart.
        const kind = getExtFile(asset_ref);
        return (
          <View key={`${index} ${asset_ref}`} style={styles.file}>
            <View style={styles.tile}>
              <DocumentIcon ending={kind} />
            </View>
            <Text style={styles.name}>File Pendukung.{kind}</Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Each section draws a line below itself, so the order of sections can change without touching the
 * styles.
 */
const useStyles = makeStyles((c, text) => ({
  section: { ...lineBelow(c), gap: 12, padding: 16 },
  title: text.bold16,
  files: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  file: { alignItems: 'center', gap: 4, width: 84 },
  tile: { ...centred, ...outlined(c), width: 72, height: 72, borderRadius: 8 },
  name: { ...text.regular10, textAlign: 'center' },
}));
