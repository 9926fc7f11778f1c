import type { StyleProp, TextStyle } from 'react-native';
import { fileUrl } from '../../foundation/files';
import { links } from '../../platform/links';
import { ButtonText } from '../buttons/ButtonText';

type FileLinkProps = {
  /** As the marketplace keeps its address. */
  file: string;
  text?: string;
  /** Hides what lies over the page, as the file opens outside the app. */
  close: () => void;
  style?: StyleProp<TextStyle>;
};

/** Shows a record's file. */
export function FileLink({ file, text = 'Lihat', close, style }: FileLinkProps) {
  const open = () => {
    close();
    void links.open(fileUrl(file));
  };
  return <ButtonText title={text} style={style} onPress={open} />;
}
