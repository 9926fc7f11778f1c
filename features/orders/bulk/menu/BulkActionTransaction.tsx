/*
 * Shows the bar that leads from the order list to the bulk form, with the menus and the
 * introduction around it. The bar opens the action menu; from there the way leads either straight
 * to the form or first to the courier menu, and both menus open the form through the same
 * function. Moving on from a menu closes it and waits before the next menu or screen appears. The
 * steps of the introduction come from useBulkIntro.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Illustration } from '../../../../components/base/Illustration';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { ModalMain } from '../../../../components/dialogs/ModalMain';
import { TooltipWalkthrough } from '../../../../components/walkthrough/TooltipWalkthrough';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { useNav } from '../../../../core/navigation/navigation';
import type { RouteParams } from '../../../../core/navigation/params';
import { IconChevronUp } from '../../../../foundation/icons';
import { IMAGE_OSS } from '../../../../foundation/illustrations';
import { lineAbove, makeStyles } from '../../../../foundation/theme';
import { wait } from '../../../../foundation/wait';
import { walkthroughConfig } from '../texts';
import { ModalCourierBulk } from './ModalCourierBulk';
import { ModalMenuBulkTransaction } from './ModalMenuBulkTransaction';
import { useBulkIntro } from './useBulkIntro';

/**
 * Keyed by the intro's type, as the text of the bar's bubble is, so both speak of the same action.
 */
const INTROS = {
  'accept-order': {
    title: 'Fitur Terima Pesanan Massal',
    description:
      'Saat ini terdapat fitur baru yaitu Fitur Terima Pesanan Massal untuk menerima pesanan Anda \nsekaligus.',
  },
  'sent-order': {
    title: 'Fitur Pengiriman Massal',
    description:
      'Saat ini terdapat fitur baru yaitu Fitur Pengiriman Massal untuk mengirim pesanan Anda \nsekaligus.',
  },
};

/**
 * Waited between the action menu and the courier menu; the shorter one below is waited between a
 * menu and the form.
 */
const BEFORE_COURIERS = 500;
const BEFORE_SCREEN = 350;

/** The bar below the orders from which several are accepted or sent at once. */
export function BulkActionTransaction({ onReload }: { onReload: () => void }) {
  const nav = useNav();
  const styles = useStyles();
  const intro = useBulkIntro();
  // One value serves both menus, so they can't be asked to show together; undefined means neither
  // is open.
  const [menu, setMenu] = useState<'actions' | 'couriers'>();
  const close = () => setMenu(undefined);

  // callback comes after the spread, so it replaces one given in params. The form calls it when
  // orders have changed, which runs onReload for the list below the form. The introduction ends
  // here too, whichever menu was used.
  const open = async (params: RouteParams['form-bulk-transaction']) => {
    intro.end();
    close();
    await wait(BEFORE_SCREEN);
    nav.navigate('form-bulk-transaction', { ...params, callback: onReload });
  };
  // The flag is read after the wait; when it is off, the action menu has closed and no courier
  // menu follows.
  const chooseCourier = async () => {
    close();
    await wait(BEFORE_COURIERS);
    if (FEATURE_FLAG.BULK_SENT_ORDER) setMenu('couriers');
  };
  return (
    <>
      <TooltipWalkthrough
        {...walkthroughConfig[intro.type].bar}
        visible={intro.step === 'bar'}
        first
        currentStep={1}
        maxStep={2}
        onSkip={intro.skip}
        onNext={intro.showMenu}
      >
        <View style={styles.bar}>
          <ButtonMain
            inverse
            title="Aksi Sekaligus "
            iconRight={<IconChevronUp />}
            customStylesBtn={styles.button}
            onPress={() => setMenu('actions')}
          />
        </View>
      </TooltipWalkthrough>
      <ModalMain
        {...INTROS[intro.type]}
        visible={intro.step === 'intro'}
        illustration={<Illustration source={IMAGE_OSS.SellerSuccess} width={250} height={140} />}
        onButtonPress={intro.showBar}
      />
      <ModalMenuBulkTransaction
        visible={menu === 'actions'}
        intro={intro}
        onClose={close}
        onOpen={(params) => void open(params)}
        onSend={() => void chooseCourier()}
      />
      <ModalCourierBulk
        visible={menu === 'couriers'}
        onClose={close}
        onOpen={(params) => void open(params)}
      />
    </>
  );
}

const useStyles = makeStyles((c) => ({
  bar: { ...lineAbove(c), flexDirection: 'row', backgroundColor: c.container },
  // The bar's own line takes the place of the button's.
  button: { borderWidth: 0, borderRadius: 0 },
}));
