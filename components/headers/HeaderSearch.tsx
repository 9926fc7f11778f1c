import { useState, type ReactNode } from 'react';
import { Text, View, type StyleProp, type TextProps, type TextStyle } from 'react-native';
import { IconCloseSearch, IconSearchProduct } from '../../foundation/icons/controls';
import { makeStyles } from '../../foundation/theme';
import { Press } from '../base/Press';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { SearchBox } from '../search/SearchBox';
import { BackButton } from './BackButton';

type HeaderSearchProps = {
  /** Without it the title has no back arrow. */
  nav?: { canGoBack: () => boolean; goBack: () => void };
  title?: string;
  numberOfLines?: number;
  ellipsizeMode?: TextProps['ellipsizeMode'];
  styleTitle?: StyleProp<TextStyle>;
  /** An action left of the magnifier, with what a screen reader calls it. */
  Icon?: ReactNode;
  iconLabel?: string;
  action?: () => void;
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
  const { nav, title, numberOfLines = 2, Icon, searchProduct } = props;
  const styles = useStyles();
  const [isSearching, setSearching] = useState(false);
  if (isSearching) {
    const close = () => {
      setSearching(false);
      props.closeSearch?.();
    };
    return (
      <View style={styles.bar}>
        <BackButton onPress={nav?.goBack} />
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
    <View style={styles.bar}>
      {nav?.canGoBack() && <BackButton onPress={nav.goBack} />}
      <Text
        role="heading"
        numberOfLines={numberOfLines}
        ellipsizeMode={props.ellipsizeMode}
        style={[styles.title, props.styleTitle]}
      >
        {title}
      </Text>
      {Icon !== undefined && (
        <ButtonIcon
          icon={Icon}
          onPress={props.action}
          style={styles.icon}
          label={props.iconLabel}
        />
      )}
      <ButtonIcon
        icon={<IconSearchProduct />}
        onPress={() => setSearching(true)}
        style={styles.icon}
        label="Cari"
      />
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: 4,
    borderBottomWidth: 1,
    borderBottomColor: c.border,
    backgroundColor: c.container,
  },
  title: { ...text.semiBold16, flex: 1, marginHorizontal: 12 },
  icon: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  field: { flex: 1, marginHorizontal: 8 },
}));
