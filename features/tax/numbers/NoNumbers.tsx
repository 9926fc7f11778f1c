import { EmptyList } from '../../../components/basic';
import { IconDocument } from '../../../foundation/icons';
import { useColors } from '../../../foundation/theme';

export function NoNumbers() {
  const { textInactive } = useColors();
  return (
    <EmptyList
      illustration={<IconDocument width={64} height={64} color={textInactive} />}
      title="Belum ada data"
    />
  );
}
