import { isAndroid, memory } from '../device.ts';
import { expoModule } from './expo.ts';
import { put } from './fileStore.ts';
import { permit } from './silent.ts';

/** What the next picks give; a road sets it. */
export const picks = {
  isCancelled: false,
  /** The system ends the app behind the camera: nobody hears of the photo. */
  endsApp: false,
  /** The seller has refused the camera once, and the system asks no more. */
  isCameraRefused: false,
  /** The photos are files that no phone can draw. */
  isUnreadable: false,
  /** What is written on the photo, a paragraph each. */
  written: [] as string[],
  photo: {
    width: 4000,
    height: 3000,
    bytes: 4_000_000,
    // The gallery of an iPhone holds HEIC.
    mimeType: isAndroid ? 'image/jpeg' : 'image/heic',
  },
  document: { name: 'Faktur Pajak (1) final.pdf', mimeType: 'application/pdf' },
};

const NOTHING = { canceled: true, assets: null };

async function photo() {
  if (picks.isCancelled) return NOTHING;
  const { width, height, bytes, mimeType } = picks.photo;
  const uri = put('ImagePicker', isAndroid ? 'jpeg' : 'heic', new Uint8Array(bytes));
  const asset = {
    uri,
    width,
    height,
    type: 'image',
    fileName: 'IMG 1.jpg',
    // The original's, of which the file may be a smaller copy.
    fileSize: bytes * 2,
    mimeType,
    assetId: '6',
    base64: null,
    exif: null,
    duration: null,
    rotation: null,
  };
  return { canceled: false, assets: [asset] };
}

const cameraPermission = async () => ({
  ...(await permit()),
  ...(picks.isCameraRefused && { granted: false, status: 'denied', canAskAgain: false }),
});

async function camera() {
  const answer = await photo();
  if (!picks.endsApp) return answer;
  // Android's library keeps a photo for the next run, but not that there is none.
  if (!answer.canceled) memory.photographed = answer;
  return new Promise(() => {});
}

async function getPendingResultAsync() {
  const { photographed = null } = memory;
  delete memory.photographed;
  return photographed;
}

export const ExponentImagePicker = expoModule({
  requestCameraPermissionsAsync: cameraPermission,
  getCameraPermissionsAsync: cameraPermission,
  requestMediaLibraryPermissionsAsync: permit,
  getMediaLibraryPermissionsAsync: permit,
  ...(isAndroid && { getPendingResultAsync }),
  launchCameraAsync: camera,
  launchImageLibraryAsync: photo,
});

const PDF = new TextEncoder().encode('%PDF-1.4 a document\n'.repeat(1000));

export const ExpoDocumentPicker = expoModule({
  async getDocumentAsync() {
    if (picks.isCancelled) return NOTHING;
    const { name, mimeType } = picks.document;
    const uri = put('DocumentPicker', name.split('.').pop() ?? '', PDF);
    return {
      canceled: false,
      assets: [{ uri, name, mimeType, size: PDF.length, lastModified: 1 }],
    };
  },
});

export const ExpoPrint = expoModule({
  Orientation: { portrait: 'portrait', landscape: 'landscape' },
  printToFileAsync: async () => ({
    uri: put('Print', 'pdf', PDF),
    numberOfPages: 1,
    base64: null,
  }),
});
