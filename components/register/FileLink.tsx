import { fileUrl } from '../../foundation/files';
import { makeStyles } from '../../foundation/theme';
import { links } from '../../platform/web/links';
import { ButtonText } from '../buttons/ButtonText';

type FileLinkProps = {
  /** As the marketplace keeps its address. */
  file: string;
  text?: string;
  /** Hides what lies over the page, as the file opens outside the app. */
  close: () => void;
  /** Beside what else was there before a change. */
  isOld?: boolean;
};

/** Shows a record's file. */
export function FileLink({ file, text = 'Lihat', close, isOld = false }: FileLinkProps) {
  const styles = useStyles();
  const open = () => {
    close();
    void links.open(fileUrl(file));
  };
  return <ButtonText title={text} style={isOld ? styles.old : styles.link} onPress={open} />;
}

const useStyles = makeStyles((c, text) => ({
  link: { ...text.bold12, color: c.secondary },
  old: { ...text.regular10, color: c.tertiary, textDecorationLine: 'underline' },
}));
