import { showSnackbar } from '../../foundation/notices';
import { links } from '../../platform/web/links';

/** The signing provider's pages open outside the app. Gives whether this one has. */
export async function openProviderPage(address: string | undefined) {
  if (address && (await links.open(address))) return true;
  showSnackbar({
    text: 'Halaman penyedia tanda tangan tidak dapat dibuka, silakan coba sesaat lagi ya.',
    duration: 'long',
    isError: true,
  });
  return false;
}
