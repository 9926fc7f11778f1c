import { useState, type ComponentProps } from 'react';
import { View } from 'react-native';
import { useBackKey } from '../../core/navigation/useBackKey';
import { IconBack } from '../../foundation/icons/common';
import { IconCloseSearch, IconSearchProduct } from '../../foundation/icons/controls';
import { makeStyles, row } from '../../foundation/theme';
import { Press } from '../base/Press';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { SearchBox } from '../search/SearchBox';
import { HeaderAction } from './HeaderAction';
import { HeaderComponent } from './HeaderComponent';

type HeaderSearchProps = ComponentProps<typeof HeaderComponent> & {
  /** What a screen reader calls the `Icon`, whose `action` is left of the magnifier. */
  iconLabel?: string;
  /** The search text belongs to the screen. */
  value?: string;
  placeholder?: string;
  onChangeText?: (text: string) => void;
  /** The keyboard's search key, and the magnifier in the field. */
  searchProduct?: () => void;
  onBlur?: () => void;
  /** The field has been closed; its text is the screen's to empty. */
  closeSearch?: () => void;
};

/** A bar whose magnifier puts a search field in the title's place, until its cross is pressed. */
export function HeaderSearch(props: HeaderSearchProps) {
  const { Icon, searchProduct } = props;
  const styles = useStyles();
  const [isSearching, setSearching] = useState(false);
  const close = () => {
    setSearching(false);
    props.closeSearch?.();
  };
  useBackKey(() => {
    if (isSearching) close();
    return isSearching;
  });
  if (isSearching) {
    return (
      <View style={styles.bar}>
        {/* The search ends first: the screen's work, as a cart, isn't left by mistake. */}
        <ButtonIcon icon={<IconBack />} onPress={close} look="square" label="Kembali" />
        <SearchBox
          bordered
          styleContainer={styles.field}
          value={props.value}
          placeholder={props.placeholder}
          autoComplete="off"
          autoCorrect={false}
          onChangeText={props.onChangeText}
          onSubmitEditing={() => searchProduct?.()}
          onBlur={() => props.onBlur?.()}
          onIconPress={() => searchProduct?.()}
        >
          <Press isSmall onPress={close} aria-label="Tutup pencarian">
            <IconCloseSearch />
          </Press>
        </SearchBox>
      </View>
    );
  }
  return (
    <HeaderComponent
      {...props}
      actions={
        <>
          {Icon !== undefined && (
            <HeaderAction title={props.iconLabel} icon={Icon} onPress={props.action} />
          )}
          <HeaderAction
            title="Cari"
            icon={<IconSearchProduct />}
            onPress={() => setSearching(true)}
          />
        </>
      }
    />
  );
}

const useStyles = makeStyles((c) => ({
  bar: {
    ...row,
    minHeight: 56,
    paddingHorizontal: 4,
    borderBottomWidth: 2,
    borderBottomColor: c.border,
    backgroundColor: c.container,
  },
  field: { flex: 1, marginHorizontal: 8 },
}));
