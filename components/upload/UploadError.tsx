import { Text } from 'react-native';
import { makeStyles } from '../../foundation/theme';

/** A line about a file that can't be used. */
export function UploadError({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <Text style={styles.error} aria-live="polite">
      {children}
    </Text>
  );
}

type SizeErrorProps = { bytes?: number; isVideo: boolean };

/** Says that a shown photo or video is too large. One of the server has no size. */
export function SizeError({ bytes = 0, isVideo }: SizeErrorProps) {
  const megabytes = isVideo ? 10 : 5;
  if (bytes <= megabytes * 1_000_000) return null;
  return <UploadError>{`Ukuran File melebihi ${megabytes}MB`}</UploadError>;
}

const useStyles = makeStyles((c, text) => ({
  error: { ...text.regular12, color: c.textError },
}));
