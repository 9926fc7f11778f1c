import { View } from 'react-native';
import { lineBelow, makeStyles } from '../../foundation/theme';
import { ButtonListCheck } from '../buttons/ButtonListCheck';
import { ButtonMain } from '../buttons/ButtonMain';
import { Sheet } from '../sheets/Sheet';
import { callerGestures, type CallerGestures } from '../sheets/callerGestures';
import { useMarked } from './useMarked';

/** A record that is chosen by name. Owners may add fields; they come back with the choice. */
export type SelectItem = {
  id?: string | number | null;
  name?: string | null;
  description?: string | null;
  logo?: string | null;
};

export type ModalSelectProps<Item extends SelectItem> = Omit<
  CallerGestures,
  'onBackButtonPress'
> & {
  visible?: boolean;
  title?: string;
  height?: number;
  data?: readonly Item[] | null;
  /** Marked when the sheet opens. */
  value?: Item | null;
  state?: { isLoading?: boolean } | null;
  /** Called at every scroll near the end: ignore it while a page loads. */
  onEndReached?: () => void;
  onSearchChange?: (text: string) => void;
  onSubmitPress?: (item: Item) => void;
  onClosePress?: () => void;
};

const SEARCH_DELAY = 1500;

/** A searched list whose marked row is confirmed by "Pilih". */
export function ModalSelect<Item extends SelectItem>(props: ModalSelectProps<Item>) {
  const { visible = false, title = '', data, value, onSubmitPress } = props;
  const styles = useStyles();
  const [marked, setMarked] = useMarked(visible, value);
  return (
    <Sheet
      visible={visible}
      title={title}
      onClose={() => props.onClosePress?.()}
      {...callerGestures(props)}
      height={props.height}
      search={{
        isLoading: props.state?.isLoading,
        delay: SEARCH_DELAY,
        placeholder: title.includes('KBLI') ? 'Cari data KBLI' : `Cari ${title}`,
        onChangeText: props.onSearchChange,
      }}
      onEndReached={props.onEndReached}
      footer={
        <ButtonMain
          title="Pilih"
          disabled={!marked?.id}
          onPress={() => marked && onSubmitPress?.(marked)}
        />
      }
    >
      {data?.map((item, index) => (
        <View key={item.id ?? index} style={styles.row}>
          <ButtonListCheck
            title={item.name ?? ''}
            active={marked !== undefined && item.id === marked.id}
            onPress={() => setMarked(item)}
          />
        </View>
      ))}
    </Sheet>
  );
}

const useStyles = makeStyles((c) => ({
  row: lineBelow(c),
}));
