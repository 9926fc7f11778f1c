import { useEffect, useState } from 'react';
import { Animated, Text, View } from 'react-native';
import { nav } from '../../core/navigation/navigation';
import { IconSearchNav } from '../../foundation/icons';
import { makeStyles, openSans } from '../../foundation/theme';
import { onKeyboardHide } from '../../platform/keyboard';
import { runsNatively } from '../../platform/motion';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { InputTextSearch } from '../search/InputTextSearch';
import { BackButton } from './BackButton';

type NavSearchProps = {
  title?: string;
  /** Receives the typed text, and "" when the search is left or cleared. */
  onSearchChange?: (text: string) => void;
  /** The screen's search text: while it is empty, hiding the keyboard ends the search. */
  value?: string;
  placeholder?: string;
  withoutBack?: boolean;
  disableBorder?: boolean;
};

/** A bar whose search icon turns the title into a search field. */
export function NavSearch(props: NavSearchProps) {
  const { title, onSearchChange, value = '', placeholder, withoutBack, disableBorder } = props;
  const styles = useStyles();
  const [isSearching, setSearching] = useState(false);
  useEffect(() => onKeyboardHide(() => value === '' && setSearching(false)), [value]);
  const goBack = () => {
    if (!isSearching) return nav.goBack();
    setSearching(false);
    onSearchChange?.('');
  };
  return (
    <View style={[styles.bar, !disableBorder && styles.border]}>
      {!withoutBack && nav.canGoBack() && <BackButton onPress={goBack} />}
      {isSearching ? (
        <SearchField
          placeholder={placeholder || 'Cari berdasarkan VSO'}
          onSearchChange={onSearchChange}
        />
      ) : (
        <>
          <Text role="heading" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <ButtonIcon
            icon={<IconSearchNav />}
            onPress={() => setSearching(true)}
            style={styles.icon}
            label="Cari"
          />
        </>
      )}
    </View>
  );
}

type SearchFieldProps = Pick<NavSearchProps, 'placeholder' | 'onSearchChange'>;

function SearchField({ placeholder, onSearchChange }: SearchFieldProps) {
  const styles = useStyles();
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.spring(shown, { toValue: 1, bounciness: 0, useNativeDriver: runsNatively }).start();
  }, [shown]);
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-12, 0] });
  return (
    <Animated.View style={[styles.field, { opacity: shown, transform: [{ translateY }] }]}>
      <InputTextSearch
        autoFocus
        debounce={250}
        placeholder={placeholder}
        onChangeText={onSearchChange}
        onClosePress={() => onSearchChange?.('')}
      />
    </Animated.View>
  );
}

const useStyles = makeStyles((c) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: 4,
    backgroundColor: c.container,
  },
  border: { borderBottomWidth: 1, borderBottomColor: c.border },
  title: {
    flex: 1,
    marginHorizontal: 12,
    fontFamily: openSans.semiBold,
    fontSize: 16,
    color: c.text,
  },
  icon: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  field: { flex: 1, marginHorizontal: 8 },
}));
