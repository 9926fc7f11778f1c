import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch } from '../../../core/state/appState';
import type { Outcome } from '../../../core/state/send';
import { files } from '../../../platform/files/files';
import { media as device, type MediaPickResult } from '../../../platform/files/media';
import type { ProductDetail } from '../../../services/types/product';
import { categoryChildReset, categoryGrandReset, getChild, getGrand } from '../actions';
import { idsOf, storedPath, type CategoryPath } from './categories';
import {
  NO_MEDIA,
  openingMedia,
  withCertificate,
  withFiles,
  without,
  withPhotos,
  withVideo,
  type Media,
} from './media';
import type { ProductKind } from './opening';

const NO_PATHS: Record<ProductKind, CategoryPath> = { stuff: [], service: [] };

/** The product's photos, video, documents and category. Goods and services have categories of their own. */
export function useProductMedia(
  product: ProductDetail | undefined,
  kind: ProductKind,
  report: (outcome: Outcome) => void,
) {
  const [media, setMedia] = useState(() => openingMedia(product));
  const [paths, setPaths] = useState(() =>
    product ? { ...NO_PATHS, [kind]: storedPath(product) } : NO_PATHS,
  );
  const path = paths[kind];
  // Picks take their time: each change builds on what the form holds by then.
  const change = (next: (now: Media) => Partial<Media>) =>
    setMedia((now) => ({ ...now, ...next(now) }));
  useLowerLevels(path, report);

  async function setVideo() {
    const picked = await device.gallery({ mediaType: 'video' });
    change((now) => (picked ? withVideo(now, picked) : { videoError: false }));
  }
  async function selectFile() {
    const picked = await files.pick({ types: ['doc', 'docx', 'pdf', 'xlsx', 'xls'] });
    if (picked) change((now) => withFiles(now, picked));
  }
  async function selectCertificate() {
    const picked = await files.pick({ types: ['pdf', 'images'] });
    change(() => withCertificate(picked?.[0]));
  }

  return {
    ...media,
    addPhotos: ({ assets = [] }: MediaPickResult) => change((now) => withPhotos(now, assets)),
    onDeletePhoto: (index: number) => change((now) => without(now, 'image', index)),
    setVideo: () => void setVideo(),
    onDeleteVidio: () => change((now) => withVideo(now, null)),
    selectFile: () => void selectFile(),
    deleteSupportedFile: (index: number) => change((now) => without(now, 'supportedFile', index)),
    selectCertificate: () => void selectCertificate(),
    deleteCertificate: () => change(() => ({ certificate: null })),
    path,
    setPath: (next: CategoryPath) => setPaths((now) => ({ ...now, [kind]: next })),
    reset() {
      setMedia(NO_MEDIA);
      setPaths(NO_PATHS);
    },
  };
}

/** What the form holds of them, and how it changes. */
export type MediaForm = ReturnType<typeof useProductMedia>;

/**
 * Loads what lies below the first two levels, as a third one must be chosen where there is any. The
 * picker fills the same lists and empties them as it closes, so that this screen may load them only
 * while it shows.
 */
function useLowerLevels(path: CategoryPath, report: (outcome: Outcome) => void) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { parent, child } = idsOf(path);
  const load = useEffectEvent(async (request: ReturnType<typeof getChild>) =>
    report(await dispatch(request)),
  );
  useEffect(() => {
    if (!isFocused) return;
    if (parent) void load(getChild({}, parent));
    else dispatch(categoryChildReset());
  }, [dispatch, isFocused, parent]);
  useEffect(() => {
    if (!isFocused) return;
    if (child) void load(getGrand({}, child));
    else dispatch(categoryGrandReset());
  }, [dispatch, isFocused, child]);
}
