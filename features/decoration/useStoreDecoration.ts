import { useEffect, useEffectEvent, useRef } from 'react';
import { useOnArrival, useOnLoss } from '../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { useChange } from '../../core/state/useChange';
import { filePart } from '../../foundation/files';
import { initialForm, isSubmitDisabled } from '../../foundation/form/formState';
import { useForm } from '../../foundation/form/useForm';
import { showClosable } from '../../foundation/notices';
import {
  requestStoragePermission,
  requestWriteStoragePermission,
} from '../../foundation/permissions';
import { noop } from '../../foundation/values';
import type { MediaAsset } from '../../platform/files/media';
import {
  getStoreDecoration,
  getStoreDecorationReset,
  patchStoreDecoration,
  patchStoreDecorationReset,
} from './actions';

/** The address of the stored banner, or the new picture. */
type Banner = string | readonly MediaAsset[];

const FIELDS = {
  is_banner_active: { ...initialForm, required: false, value: false },
  banner_image: { ...initialForm, value: '' as Banner },
};

const pictureIn = (banner: Banner) => (typeof banner === 'string' ? undefined : banner[0]);

async function askPermissions() {
  await requestStoragePermission();
  await requestWriteStoragePermission();
}

/** The banner of the store page. Both tabs show the same form. */
export function useStoreDecoration() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector((state) => state.storeDecoration.profile);
  const { isBusy: isSaving, change: sendChange } = useChange();
  const { form, bind, change, fill, isChanged } = useForm(FIELDS);
  const banner = form.banner_image.value;
  const sent = useRef<Banner>(undefined);

  useEffect(() => {
    askPermissions().catch(noop);
    return () => void dispatch(getStoreDecorationReset());
  }, [dispatch]);
  const reload = () => void dispatch(getStoreDecoration());
  useOnArrival(reload);
  // A second copy, which a message has opened on top, empties the store as it closes.
  useOnLoss(profile.isSuccess || profile.isError, profile.isLoading, reload);

  const show = useEffectEvent(() => {
    const { is_banner_active, banner_image } = profile.data;
    fill({ is_banner_active: Boolean(is_banner_active), banner_image: banner_image ?? '' });
    // A picture that was chosen while the last save ran isn't in what that brings.
    if (pictureIn(banner) && banner !== sent.current) change('banner_image', banner);
  });
  useEffect(() => {
    if (profile.isSuccess) show();
  }, [profile]);

  async function save(isActive: boolean) {
    const picture = pictureIn(banner);
    sent.current = banner;
    const body = [
      ['is_banner_active', isActive],
      ['banner_image', picture ? filePart(picture) : String(banner)],
    ] as const;
    const outcome = await sendChange({
      about: 'store banner',
      name: 'Banner toko',
      where: 'Periksa halaman "Dekorasi Toko"',
      send: () => dispatch(patchStoreDecoration(body)),
    });
    if (!outcome.ok && outcome.end !== 'outdated' && !outcome.isAway) {
      showClosable(outcome.message);
      dispatch(patchStoreDecorationReset());
    }
    return outcome;
  }

  return {
    profile,
    isActive: form.is_banner_active.value,
    /** Where the banner is, the new one before it is saved, too. */
    bannerUri: pictureIn(banner)?.uri ?? String(banner),
    upload: bind('banner_image'),
    canSave: isChanged && !isSubmitDisabled(form),
    isSaving,
    reload,
    async handleToggleChange(isActive: boolean) {
      change('is_banner_active', isActive);
      // Without a picture it only opens the field: "Simpan" turns the banner on with its first one.
      if (isActive && !banner) return;
      const { ok } = await save(isActive);
      if (!ok) change('is_banner_active', !isActive);
    },
    async handleSave() {
      const outcome = await save(form.is_banner_active.value);
      if (!outcome.ok || outcome.isAway) return;
      showClosable('Banner berhasil disimpan.');
      dispatch(patchStoreDecorationReset());
    },
  };
}

export type StoreDecorationForm = ReturnType<typeof useStoreDecoration>;
