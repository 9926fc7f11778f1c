/*
 * Draws one notice of the list as a pressable card: icon, label and date in a row, then title,
 * text and an optional banner. It decides nothing about reading or opening, and takes both from
 * its parent.
 */
import { Text, View } from 'react-native';
import { Press } from '../../components/base/Press';
import { SafeImage } from '../../components/base/SafeImage';
import { setFullDateTimeDash } from '../../foundation/dates';
import { IconDiscount, IconDocument, IconInfo, IconMoney } from '../../foundation/icons';
import { capitalizeFirstLetter } from '../../foundation/text';
import { lineBelow, makeStyles, row, useColors } from '../../foundation/theme';
import type { NotificationItem } from '../../services/types/notification';

const ICONS: Readonly<Record<string, typeof IconInfo>> = {
  promo: IconDiscount,
  product: IconInfo,
  info: IconInfo,
  kurasi: IconDocument,
};

/**
 * isUnread is passed apart from the item, because the list also counts notices opened during this
 * visit, whose item may still say unread.
 */
type NotificationCardProps = { item: NotificationItem; isUnread: boolean; onPress: () => void };

export function NotificationCard({ item, isUnread, onPress }: NotificationCardProps) {
  const { title, description, createdAt, banner } = item;
  const styles = useStyles();
  const { secondary } = useColors();
  const label = item.label ?? '';
  // A label outside the table, or none at all, gets the money icon: 'kurasi' finds IconDocument,
  // while '' finds nothing and falls back.
  const Icon = ICONS[label] ?? IconMoney;
  return (
    <Press style={[styles.card, isUnread && styles.unread]} onPress={onPress}>
      <View style={styles.row}>
        <Icon width={20} height={20} color={secondary} />
        <Text style={styles.label}>{capitalizeFirstLetter(label)}</Text>
        {Boolean(createdAt) && (
          <Text style={styles.date}>{`${setFullDateTimeDash(createdAt)} WIB`}</Text>
        )}
      </View>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{description}</Text>
      {Boolean(banner) && (
        <SafeImage source={{ uri: banner }} style={styles.banner} resizeMode="contain" />
      )}
    </Press>
  );
}

/**
 * The label's flex of 1 takes the free width and pushes the date to the right edge. A banner is a
 * third as high as it is wide, 110 for a width of 330, but not lower than 84.
 */
const useStyles = makeStyles((c, text) => ({
  card: { ...lineBelow(c), gap: 8, minHeight: 116, padding: 16, backgroundColor: c.container },
  unread: { backgroundColor: c.containerMilky },
  row: { ...row, gap: 8 },
  label: { ...text.regular12, flex: 1 },
  date: { ...text.regular12, color: c.textAshen },
  title: text.bold14,
  text: { ...text.regular14, lineHeight: 20 },
  banner: { width: '100%', minHeight: 84, aspectRatio: 3, borderRadius: 8 },
}));
