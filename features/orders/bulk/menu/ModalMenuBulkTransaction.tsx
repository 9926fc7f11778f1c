/*
 * Offers the two bulk actions in a sheet that also serves as the last step of the walkthrough kept
 * by intro. The sheet is open when its parent asks for it or when intro stands at 'menu'; a
 * tooltip shows in the second case alone, at the entry that matches intro's type. Accepting goes
 * straight to the form through onOpen, while sending hands over to onSend.
 */
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { Sheet } from '../../../../components/sheets/Sheet';
import { TooltipWalkthrough } from '../../../../components/walkthrough/TooltipWalkthrough';
import type { RouteParams } from '../../../../core/navigation/params';
import { IconDelivery, IconShoppingBag } from '../../../../foundation/icons';
import { makeStyles, row } from '../../../../foundation/theme';
import { walkthroughConfig, type BulkType } from '../texts';
import type { BulkIntro } from './useBulkIntro';

type ModalMenuBulkTransactionProps = {
  visible: boolean;
  /** It also shows for a step of this walkthrough, which only its own buttons end. */
  intro: BulkIntro;
  onClose: () => void;
  onOpen: (params: RouteParams['form-bulk-transaction']) => void;
  /** The seller wants to send orders, and chooses a courier first. */
  onSend: () => void;
};

/** What can be done with several orders at once. */
export function ModalMenuBulkTransaction(props: ModalMenuBulkTransactionProps) {
  const { visible, intro, onClose, onOpen, onSend } = props;
  const isShown = intro.step === 'menu';
  // Finishing comes first and clears intro's step, so the walkthrough no longer holds this sheet
  // open when the form is opened. The form gets tooltipWalkthrough 1, which a plain press on the
  // entry leaves out.
  const goOn = () => {
    intro.finish();
    onOpen({ type: 'accept-order', tooltipWalkthrough: 1 });
  };
  // Builds the tooltip props for one entry. As intro has a single type at a time, at most one
  // tooltip is visible: with intro.type 'sent-order', step('accept-order') gives visible false.
  const step = (type: BulkType) => ({
    ...walkthroughConfig[type].menu,
    visible: isShown && intro.type === type,
    currentStep: 2,
    maxStep: 2,
  });
  return (
    <Sheet visible={visible || isShown} title="Aksi Sekaligus" onClose={onClose}>
      <TooltipWalkthrough {...step('accept-order')} onSkip={intro.skip} onNext={goOn}>
        <Entry
          icon={<IconShoppingBag />}
          title="Terima Pesanan Sekaligus"
          onPress={() => onOpen({ type: 'accept-order' })}
        />
      </TooltipWalkthrough>
      <TooltipWalkthrough {...step('sent-order')} end onDone={intro.finish}>
        <Entry icon={<IconDelivery />} title="Pengiriman Sekaligus" onPress={onSend} />
      </TooltipWalkthrough>
    </Sheet>
  );
}

type EntryProps = { icon: ReactElement; title: string; onPress: () => void };

function Entry({ icon, title, onPress }: EntryProps) {
  const styles = useStyles();
  return (
    <Press style={styles.entry} onPress={onPress}>
      {icon}
      <Text style={styles.title}>{title}</Text>
    </Press>
  );
}

const useStyles = makeStyles((c, text, card) => ({
  entry: {
    ...card,
    ...row,
    gap: 12,
    minHeight: 52,
    marginBottom: 12,
    paddingHorizontal: 16,
    backgroundColor: c.card,
  },
  title: text.semiBold14,
}));
