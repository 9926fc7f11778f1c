import { useState, type ReactNode } from 'react';
import { Text, View, type StyleProp, type TextStyle } from 'react-native';
import { IconCloseRound } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { SearchBox, type SearchBoxProps } from './SearchBox';
import { useDelayedReport } from './useDelayedReport';

type InputTextSearchProps = Omit<SearchBoxProps, 'style' | 'secureTextEntry' | 'icon'> & {
  /**
   * Milliseconds without typing after which the text is reported; the empty text is reported once
   * after the field first shows. At once when left out.
   */
  debounce?: number;
  noLeftIcon?: boolean;
  /** The clear button shows while there is a `value`. */
  onClosePress?: () => void;
  noClearButton?: boolean;
  customRightButton?: ReactNode;
  errorMessage?: string;
  secureText?: boolean;
  customInputStyles?: StyleProp<TextStyle>;
};

/** A late report that came back as the field's value would take away what was typed since. */
type OneOf = { value?: undefined } | { debounce?: undefined };

export function InputTextSearch(props: InputTextSearchProps & OneOf) {
  const { onChangeText, debounce, noLeftIcon, onClosePress, noClearButton, ...rest } = props;
  const { customRightButton, errorMessage, secureText, customInputStyles, ...input } = rest;
  const styles = useStyles();
  const [typed, setTyped] = useState('');
  useDelayedReport(typed, debounce, onChangeText);
  return (
    <View>
      <SearchBox
        {...input}
        icon={noLeftIcon ? 'none' : 'left'}
        secureTextEntry={secureText}
        onChangeText={debounce ? setTyped : onChangeText}
        style={customInputStyles}
      >
        {Boolean(props.value) && (
          <View style={styles.end}>
            {!noClearButton && (
              <ButtonIcon icon={<IconCloseRound />} onPress={onClosePress} label="Hapus" />
            )}
          </View>
        )}
        {customRightButton}
      </SearchBox>
      {Boolean(errorMessage) && <Text style={styles.error}>{errorMessage}</Text>}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  end: { minWidth: 24, alignItems: 'center' },
  error: { ...text.regular10, marginTop: 4, color: c.textError },
}));
