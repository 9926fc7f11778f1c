import { lacksSuccess } from '../../../core/state/refusals';
import { ask } from '../../../core/state/send';
import { USER } from '../../../services';
import type { ApiResponse } from '../../../services/http/reply';
import type { PartnerProfile } from '../../../services/types/user';

type BuyerDetail = ApiResponse<PartnerProfile> & { message?: string };

/** A buyer's profile, or why it can't be had. */
export async function getBuyerDetail(id: string): Promise<BuyerDetail> {
  const outcome = await ask(() => USER.getInfoBuyer(id), lacksSuccess);
  return outcome.ok ? outcome.reply : { message: outcome.message };
}

/** Profiles, each asked for once. One that can't be had is asked for again the next time. */
export function profileBook() {
  const known = new Map<string, PartnerProfile>();
  const asked = new Map<string, Promise<PartnerProfile | undefined>>();

  async function request(id: string) {
    const { data } = await getBuyerDetail(id);
    asked.delete(id);
    if (data) known.set(id, data);
    return data;
  }

  return {
    clear: () => known.clear(),
    find: (id: string) => known.get(id),
    load(id: string) {
      const loading = asked.get(id) ?? request(id);
      asked.set(id, loading);
      return loading;
    },
  };
}
