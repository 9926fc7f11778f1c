/*
 * Lets the seller choose a bank: closed, it is a button with the chosen name; open, a search box
 * with the list below it. It keeps no state, so opening, closing, typing and choosing are only
 * reported, and the parent answers with new props. Typing changes the list only once the parent
 * passes other `dropdownData`.
 */
import { Fragment, type ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { IconChevronDown, IconChevronUp } from '../../foundation/icons';
import { makeStyles, normalize } from '../../foundation/theme';
import type { PayoutChannel } from '../../services/types/bank';
import { Press } from '../base/Press';
import { Field } from '../fields/Field';
import { FieldButton } from '../fields/FieldButton';
import { SearchBox } from '../search/SearchBox';

type TextFieldDropdownProps = {
  label?: string;
  /**
   * Shown while the list is closed. The open search box shows `inputValue`, a separate text.
   */
  value?: string;
  placeholder?: string;
  onPress?: () => void;
  /** The box is a search field over the list. */
  showDropdown?: boolean;
  onPressCloseDropdown?: () => void;
  inputValue?: string;
  onChangeText?: (text: string) => void;
  dropdownData?: readonly PayoutChannel[];
  /** Shows where there is none; that nothing was found when left out. */
  noData?: ReactNode;
  /**
   * Gets the whole channel, not just its name or code.
   */
  onPressSelectItem?: (channel: PayoutChannel) => void;
  hasError?: boolean;
};

/** The bank of an account. The parent filters the list and closes it. */
export function TextFieldDropdown(props: TextFieldDropdownProps) {
  const { label, value = '', placeholder, showDropdown = false, hasError = false } = props;
  const styles = useStyles();
  return (
    <Field label={label}>
      {showDropdown ? (
        <>
          <SearchBox
            icon="none"
            bordered
            placeholder={placeholder}
            value={props.inputValue}
            onChangeText={props.onChangeText}
            styleContainer={hasError && styles.wrong}
          >
            <Press onPress={props.onPressCloseDropdown} aria-label="Tutup daftar bank" isSmall>
              <IconChevronUp width={20} height={20} />
            </Press>
          </SearchBox>
          <Banks {...props} />
        </>
      ) : (
        <FieldButton
          label={label}
          text={value}
          placeholder={placeholder}
          icon={<IconChevronDown width={20} height={20} />}
          onPress={() => props.onPress?.()}
          hasError={hasError}
        />
      )}
    </Field>
  );
}

/**
 * `nestedScrollEnabled` lets the list scroll inside another scrolling view on Android. With
 * `keyboardShouldPersistTaps="handled"` a tap on a bank counts while the keyboard is up; otherwise
 * the first tap would only dismiss the keyboard.
 */
function Banks(props: TextFieldDropdownProps) {
  // A channel without a code takes its index as key. The separator is drawn before each row but
  // the first, so three banks get two lines.
  const { dropdownData = [], noData, onPressSelectItem, hasError } = props;
  const styles = useStyles();
  return (
    <View style={[styles.card, hasError && styles.wrong]}>
      <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled">
        {dropdownData.length === 0 &&
          (noData || <Text style={styles.empty}>Data tidak ditemukan</Text>)}
        {dropdownData.map((channel, index) => (
          <Fragment key={channel.channel_code ?? index}>
            {index > 0 && <View style={styles.line} />}
            <Press style={styles.row} onPress={() => onPressSelectItem?.(channel)}>
              <Text numberOfLines={1} style={styles.name}>
                {channel.channel_name}
              </Text>
            </Press>
          </Fragment>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * `card` has a maximum height, not a fixed one: a short list takes only the room it needs, and a
 * longer one scrolls.
 */
const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, maxHeight: normalize(150, 'height'), marginTop: 8, borderRadius: 5 },
  wrong: { borderColor: c.danger },
  row: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 12 },
  name: text.regular14,
  line: { height: 1, marginHorizontal: 12, backgroundColor: c.border },
  empty: { ...text.regular14, padding: 16, textAlign: 'center', color: c.textInactive },
}));
