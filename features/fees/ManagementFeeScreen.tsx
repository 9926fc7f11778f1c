import { SitePage } from '../../components/page/SitePage';
import { config } from '../../platform/app/config';

/** The page of the buyers' site that explains the fee. */
export function ManagemetFee() {
  const uri = `${config('BASE_URL_BUYER')}/biaya-transaksi-penjual`;
  return <SitePage title="Biaya Transaksi Penjual" uri={uri} hides="all" />;
}
