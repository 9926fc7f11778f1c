/*
 * Draws a bar in which a title and a search field take turns. `isSearching` decides which one is
 * in use, while `usePresence` keeps the field mounted a little longer so that it can fade out over
 * the returning title. The typed text goes to the screen through `onSearchChange`. The search ends
 * by the back button, or when the keyboard hides while `value` is empty.
 */
import { useEffect, useState } from 'react';
import { Animated, Text, View } from 'react-native';
import { nav } from '../../core/navigation/navigation';
import { IconSearchNav } from '../../foundation/icons';
import { makeStyles, row } from '../../foundation/theme';
import { onKeyboardHide } from '../../platform/input/keyboard';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { usePresence } from '../presenter/usePresence';
import { InputTextSearch } from '../search/InputTextSearch';
import { BackButton } from './BackButton';

type NavSearchProps = {
  title?: string;
  /** Receives the typed text, and "" when the search is left or cleared. */
  onSearchChange?: (text: string) => void;
  /** The screen's search text: while it is empty, hiding the keyboard ends the search. */
  value?: string;
  /**
   * An empty string also gives way to the default text.
   */
  placeholder?: string;
  /**
   * Without the back button, only hiding the keyboard on an empty `value` ends the search.
   */
  withoutBack?: boolean;
  disableBorder?: boolean;
};

/** A bar whose search icon turns the title into a search field. */
export function NavSearch(props: NavSearchProps) {
  const { title, onSearchChange, value = '', placeholder, withoutBack, disableBorder } = props;
  const styles = useStyles();
  const [isSearching, setSearching] = useState(false);
  // `progress` drives both opacity and offset. Halfway in, the field is 6 points above its place;
  // halfway out, 6 below it.
  const { isMounted, opening, progress } = usePresence(isSearching, true);
  // It comes from above and goes on downward.
  const translateY = progress?.interpolate({
    inputRange: [0, 1],
    outputRange: [isSearching ? -12 : 12, 0],
  });
  // Subscribes again for each new `value`, since the callback would otherwise go on comparing the
  // old text. A screen that passes no `value` has its search ended whenever the keyboard hides.
  useEffect(() => onKeyboardHide(() => value === '' && setSearching(false)), [value]);
  // The first press only ends the search and empties the screen's text; the next one navigates.
  const goBack = () => {
    if (!isSearching) return nav.goBack();
    setSearching(false);
    onSearchChange?.('');
  };
  return (
    <View style={[styles.bar, !disableBorder && styles.border]}>
      {!withoutBack && nav.canGoBack() && <BackButton onPress={goBack} />}
      <View style={styles.middle}>
        {!isSearching && (
          <>
            <Text role="heading" numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            <ButtonIcon
              icon={<IconSearchNav />}
              onPress={() => setSearching(true)}
              look="square"
              label="Cari"
            />
          </>
        )}
        {isMounted && progress && translateY && (
          <Animated.View
            pointerEvents={isSearching ? 'auto' : 'none'}
            style={[styles.field, { opacity: progress, transform: [{ translateY }] }]}
          >
            <InputTextSearch
              key={opening}
              autoFocus
              debounce={250}
              placeholder={placeholder || 'Cari berdasarkan VSO'}
              // A field on its way out has nothing more to say.
              onChangeText={isSearching ? onSearchChange : undefined}
              onClosePress={() => onSearchChange?.('')}
            />
          </Animated.View>
        )}
      </View>
    </View>
  );
}

/**
 * The field is laid over the middle part and adds no height to it, so `minHeight` keeps the bar
 * from shrinking once the title has gone.
 */
const useStyles = makeStyles((c, text) => ({
  bar: { ...row, minHeight: 56, paddingHorizontal: 4, backgroundColor: c.container },
  border: { borderBottomWidth: 1, borderBottomColor: c.border },
  title: { ...text.semiBold16, flex: 1, marginHorizontal: 12 },
  middle: { ...row, flex: 1, minHeight: 46 },
  field: { position: 'absolute', left: 8, right: 8 },
}));
