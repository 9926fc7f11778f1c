import type { TextInputProps } from 'react-native';
import { useStateFrom } from '../base/useStateFrom';
import { SearchBox } from './SearchBox';
import { useDelayedReport } from './useDelayedReport';

export type FormTextSearchProps = Pick<
  TextInputProps,
  'placeholder' | 'autoFocus' | 'onSubmitEditing' | 'testID'
> & {
  /** The starting text; a change of it replaces what was typed. */
  value?: string;
  /** Called 350 ms after the last change, and once after the field first shows. */
  onChangeText?: (text: string) => void;
  isLoading?: boolean;
  bordered?: boolean;
  isSearchPressed?: boolean;
  onSearchPress?: () => void;
  /** Written by callers; there is no clear button. */
  onClosePress?: () => void;
};

export function FormTextSearch(props: FormTextSearchProps) {
  return <OwnTextSearch {...props} delay={350} />;
}

export type FormTextSearchLoanProps = Omit<FormTextSearchProps, 'isLoading'>;

type OwnTextSearchProps = FormTextSearchProps & { delay: number; icon?: 'left' | 'right' };

/** A search field that owns its text. */
export function OwnTextSearch({ value = '', delay, onChangeText, ...box }: OwnTextSearchProps) {
  const [text, setText] = useStateFrom(value);
  useDelayedReport(text, delay, onChangeText);
  return <SearchBox {...box} value={text} onChangeText={setText} />;
}

/** The icon is at the right, and the text is reported after a whole second. */
export function FormTextSearchLoan(props: FormTextSearchLoanProps) {
  return <OwnTextSearch {...props} delay={1000} icon="right" />;
}
