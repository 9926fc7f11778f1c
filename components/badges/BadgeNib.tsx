import { asText } from '../../foundation/text';
import { Text } from '../base/Text';

/** Where an application for a business licence stands, in the marketplace's own words. */
export function BadgeNib({ status }: { status?: string }) {
  const known = asText(status).toLowerCase();
  return (
    <Text withBadge success={known === 'nib sudah disahkan'} error={known === 'ditolak'}>
      {status}
    </Text>
  );
}
