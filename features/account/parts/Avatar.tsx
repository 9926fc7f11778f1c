import { useState } from 'react';
import { FileImage } from '../../../components/base/FileImage';
import { DefaultProfile } from '../../../foundation/images';

const SIZE = 75;
const CIRCLE = { width: SIZE, height: SIZE, borderRadius: SIZE / 2 };

/** The account's picture, round; a drawing where there is none or it can't be loaded. */
export function Avatar({ uri }: { uri?: string }) {
  const [failed, setFailed] = useState<string>();
  if (!uri || uri === failed) return <DefaultProfile width={SIZE} height={SIZE} />;
  return <FileImage source={{ uri }} style={CIRCLE} onError={() => setFailed(uri)} />;
}
