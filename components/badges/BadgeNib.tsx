import { asText } from '../../foundation/text';
import { Text } from '../base/Text';

/** The state of an application for a business licence, in the marketplace's own words. */
export function BadgeNib({ status }: { status?: string }) {
  const known = asText(status).toLowerCase();
  return (
    <Text withBadge success={known === 'nib sudah disahkan'} error={known === 'ditolak'}>
      {status}
    </Text>
  );
}
