import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { useIsChanging } from '../../../../components/orders/changeOrder';
import { useAppSelector } from '../../../../core/state/appState';
import { makeStyles } from '../../../../foundation/theme';

/** One button as wide as the footer. It shows that the order on screen is being changed. */
export function FooterButton(props: ComponentProps<typeof ButtonMain>) {
  const styles = useStyles();
  const { invoice_number } = useAppSelector((state) => state.transaction.detailTransaction.data);
  const isBusy = useIsChanging(invoice_number);
  return (
    <View style={styles.row}>
      <ButtonMain isLoad={isBusy} {...props} />
    </View>
  );
}

// With a background of its own, as a hint lifts it off the page.
const useStyles = makeStyles((c) => ({
  row: { flexDirection: 'row', backgroundColor: c.container },
}));
