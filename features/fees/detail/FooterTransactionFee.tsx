/*
 * Offers the invoice's tax files behind a footer button. Pressing it opens a sheet listing them,
 * and picking one closes the sheet and passes the file's link to the document viewer. The footer
 * owns the open state; the sheet reports back through onClose.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { Press } from '../../../components/base/Press';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { EmptyList } from '../../../components/list/EmptyList';
import { Sheet } from '../../../components/sheets/Sheet';
import { useNav } from '../../../core/navigation/navigation';
import { formatDate } from '../../../foundation/dates';
import { IconDocument, IconDownload } from '../../../foundation/icons';
import { makeStyles, row } from '../../../foundation/theme';
import type { SellerTrxFeeDetail } from '../../../services/types/fee';

/** Leads to the tax invoices. */
export function FooterTransactionFee({ data }: { data: SellerTrxFeeDetail }) {
  const [isOpen, setOpen] = useState(false);
  // An invoice without e_faktur is treated as having an empty list, so the button still works and
  // the sheet says that there are no files yet.
  return (
    <>
      <ButtonMain
        inverse
        iconLeft={<IconDownload />}
        title=" Faktur PPN"
        onPress={() => setOpen(true)}
      />
      <ModalListFile
        visible={isOpen}
        title="Faktur PPN"
        data={data.e_faktur ?? []}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

type ModalListFileProps = {
  visible: boolean;
  title: string;
  data: NonNullable<SellerTrxFeeDetail['e_faktur']>;
  onClose: () => void;
};

/** Files to choose from; the chosen one opens in the viewer, which can save it. */
function ModalListFile({ visible, title, data, onClose }: ModalListFileProps) {
  const nav = useNav();
  // The sheet is closed before navigating, so it isn't still open when the seller comes back. A
  // file without a link is passed on with link undefined.
  const open = (link?: string) => {
    onClose();
    nav.navigate('previewDocument', { link, withDownload: true });
  };
  // File names are made from the date alone: 5 March 2024 reads FAKTURPPN-2024-03-05.
  return (
    <Sheet visible={visible} title={title} onClose={onClose}>
      {data.length === 0 && <EmptyList title="Belum ada faktur PPN." />}
      {data.map(({ dt, u }, index) => (
        <ListFile
          // Two files of a day have the same name.
          key={index}
          title={`FAKTURPPN-${formatDate(dt, 'YYYY-MM-DD')}`}
          onPress={() => open(u)}
        />
      ))}
    </Sheet>
  );
}

function ListFile({ title, onPress }: { title: string; onPress: () => void }) {
  const styles = useStyles();
  return (
    <Press style={styles.file} onPress={onPress}>
      <IconDocument width={24} height={24} />
      <Text style={styles.name}>{title}</Text>
    </Press>
  );
}

const useStyles = makeStyles((_, text) => ({
  file: { ...row, gap: 12, minHeight: 48 },
  name: { ...text.regular14, flex: 1 },
}));
