/*
 * Shows InputImageMain as an empty required field, as a mixed photo and video field, and as a
 * field that is loading. The first two are controlled: the component reports assets through
 * onImageChange and gets them back as value.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { FormMain } from '../../../components/fields/FormMain';
import { InputImageMain } from '../../../components/media/InputImageMain';
import type { MediaAsset } from '../../../platform/files/media';
import { Group } from '../Group';

const PICTURE = { uri: 'files.umkm.example/seed/nib_file.png', type: 'image/png' };

export function PhotoFields() {
  // Starts at null so that the required message is visible at first; it goes away once an asset
  // list is stored.
  const [one, setOne] = useState<MediaAsset[] | null>(null);
  // Starts with one picture against a selectionLimit of 3.
  const [many, setMany] = useState<MediaAsset[] | null>([PICTURE]);
  return (
    <Group title="InputImageMain">
      <InputImageMain
        label="Foto NIB"
        hasSymbol
        required
        value={one}
        onImageChange={setOne}
        message={one ? undefined : 'Foto wajib diisi'}
        renderFooterImageViewing={() => (
          <View style={{ padding: 16 }}>
            <FormMain label="Nomor NIB" placeholder="13 angka" />
          </View>
        )}
      />
      <InputImageMain
        label="Foto dan video toko"
        hasSymbol
        isMultiple
        selectionLimit={3}
        mediaType="mixed"
        value={many}
        onImageChange={setMany}
      />
      <InputImageMain label="Mengunggah" value={[PICTURE]} selectionLimit={2} isLoading />
    </Group>
  );
}
