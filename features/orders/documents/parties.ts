import { setPhoneNumber } from '../../../foundation/numbers';
import type { ShippingAddress, TransactionOrder } from '../../../services/types/order';
import { joined, listed } from './texts';

/**
 * Who hands over and who receives, as the report names them. A company of a group signs by its own
 * people, any other buyer by whoever received the goods.
 */
export function partiesOf({
  users = {},
  shipping_address: to = {},
  seller = {},
}: TransactionOrder) {
  const { buyer = {}, profile = {} } = users;
  const { bumn } = buyer;
  const isGroup = buyer.type === 'group';
  return {
    isGroup,
    buyer: isGroup
      ? {
          name: profile.name,
          company: joined('\n', buyer.name, bumn),
          address: buyer.address ? addressOf(buyer) : '',
          phone: phoneOf(profile.phone_number),
          signature: [bumn || buyer.name, profile.name],
        }
      : {
          name: to.recipient,
          company: to.recipient,
          address: addressOf(to),
          phone: phoneOf(to.recipient_phone),
          signature: ['Pembeli', to.recipient],
        },
    /** In the statement. */
    receiver: bumn || (to.recipient ?? ''),
    seller: {
      name: seller.name ?? '',
      person: seller.user?.profile?.name,
      address: joined(
        ',\n',
        seller.district?.name,
        listed(seller.city?.name, seller.province?.name, seller.zipcode),
      ),
      phone: phoneOf(seller.phone_number),
    },
  };
}

export type Parties = ReturnType<typeof partiesOf>;

const phoneOf = (number: string | undefined) => `0${setPhoneNumber(number)}`;

/** The registers write places in capitals. */
const placeName = (name = '') =>
  name.toLowerCase().replace(/(^|\s)\S/g, (initial) => initial.toUpperCase());

function addressOf({ address, city, district, province, zipcode }: ShippingAddress) {
  const place = listed(placeName(city), placeName(district), placeName(province), zipcode);
  return joined(',\n', address, place);
}
