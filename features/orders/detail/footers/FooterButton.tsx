import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { ButtonMain } from '../../../../components/basic';
import { useAppSelector } from '../../../../core/state/appState';
import { makeStyles } from '../../../../foundation/theme';

/** One button as wide as the footer. It shows that a deed for the order runs. */
export function FooterButton(props: ComponentProps<typeof ButtonMain>) {
  const styles = useStyles();
  const isBusy = useAppSelector((state) => state.transaction.action.isLoading);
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
