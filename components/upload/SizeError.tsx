import { UploadError } from './UploadError';

type SizeErrorProps = { bytes?: number; isVideo: boolean };

/** Says that a shown photo or video is too large. One of the server has no size. */
export function SizeError({ bytes = 0, isVideo }: SizeErrorProps) {
  const megabytes = isVideo ? 10 : 5;
  if (bytes <= megabytes * 1_000_000) return null;
  return <UploadError>{`Ukuran File melebihi ${megabytes}MB`}</UploadError>;
}
