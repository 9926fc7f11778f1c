/*
 * Draws the band at the top of the account page: picture, name, email and phone number between two
 * illustrations, with a link to the form that changes them. The texts come from the stored
 * account, the look from the seller's partnership type. Both are read from the store, so the card
 * redraws when a reload brings new values.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { Avatar } from '../../../components/upload/Avatar';
import { useNav } from '../../../core/navigation/navigation';
import { selectSeller } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import {
  BadgePremiumSeller,
  IlustrationProfilePremium1,
  IlustrationProfilePremium2,
  IlustrationProfileRegular1,
  IlustrationProfileRegular2,
} from '../../../foundation/illustrations';
import { makeStyles, row } from '../../../foundation/theme';
import { selectSellerAccount } from '../selectors';

const PREMIUM = 2;
/**
 * Typed as unknown so that `includes` takes whatever the seller has, undefined as well.
 */
const REGULAR: readonly unknown[] = [1, 3];

/** Who is signed in. */
export function AccountCard() {
  const styles = useStyles();
  const nav = useNav();
  const { avatar, name, email, phone_number } = useAppSelector(selectSellerAccount);
  const partnership = useAppSelector((state) => selectSeller(state)?.seller_partnership_type);
  // Types 1 and 3 get the regular pair, any other value the premium pair. The badge is stricter
  // and shows for type 2 alone.
  const [Upper, Lower] = REGULAR.includes(partnership)
    ? [IlustrationProfileRegular1, IlustrationProfileRegular2]
    : [IlustrationProfilePremium1, IlustrationProfilePremium2];
  return (
    <View style={styles.band}>
      <Upper height={170} style={styles.upper} />
      <View style={styles.row}>
        <Avatar uri={avatar} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={2}>
            {name}
          </Text>
          <Text style={styles.text}>{email}</Text>
          <Text style={styles.text}>{phone_number}</Text>
          <Press isSmall style={styles.link} onPress={() => nav.navigate('editProfile')}>
            <Text style={styles.linkText}>Ubah Akun</Text>
          </Press>
        </View>
        {partnership === PREMIUM && <BadgePremiumSeller />}
      </View>
      <Lower width={120} height={50} style={styles.lower} />
    </View>
  );
}

/**
 * The upper drawing is taken out of the flow and adds no height. The lower one is 50 high but
 * pulled up by 40, so it adds just 10 to the band. It comes after the row, whose `zIndex` keeps
 * texts and link above it.
 */
const useStyles = makeStyles((c, text) => ({
  band: { overflow: 'hidden', backgroundColor: c.container },
  upper: { position: 'absolute', top: 0, right: 0 },
  row: {
    ...row,
    zIndex: 1,
    gap: 12,
    minHeight: 140,
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 20,
  },
  texts: { flexShrink: 1, width: '60%', gap: 4 },
  name: text.bold16,
  text: text.regular12,
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 24 },
  linkText: { ...text.bold14, color: c.secondary },
  lower: { marginTop: -40 },
}));
