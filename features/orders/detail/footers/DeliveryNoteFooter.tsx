/*
 * Shows one button that starts the choice of a file through operations; FooterButton adds the busy
 * state, and the icon takes the theme's secondary colour.
 */
import { IconPaperClip } from '../../../../foundation/icons';
import { useColors } from '../../../../foundation/theme';
import type { OrderViewProps } from '../view.types';
import { FooterButton } from './FooterButton';

/** "Unggah Surat Jalan". */
export function DeliveryNoteFooter({ operations }: OrderViewProps) {
  const { secondary } = useColors();
  return (
    <FooterButton
      inverse
      title="Unggah Surat Jalan"
      iconLeft={<IconPaperClip width={20} height={20} color={secondary} />}
      onPress={() => operations.fileSelect()}
    />
  );
}
