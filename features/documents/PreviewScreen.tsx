import { HeaderAction } from '../../components/headers/HeaderAction';
import { Page } from '../../components/page/Page';
import { StoredFile } from '../../components/viewer/StoredFile';
import { showDownload } from '../../components/viewer/showDownload';
import type { ScreenProps } from '../../core/navigation/navigation';
import { fileUrl, getExtFile } from '../../foundation/files';
import { IconDownload } from '../../foundation/icons';
import { showSnackbar } from '../../foundation/notices';
import { files } from '../../platform/files/files';

const TITLES = { previewSDM: 'CV/Resume', previewJob: 'Bukti Pekerjaan', previewSPT: 'Lampiran' };

async function download(link: string, title: string) {
  try {
    const name = `${title}.${getExtFile(link.replace(/[?#].*$/s, ''))}`;
    const file = await files.download({ url: fileUrl(link), name });
    await showDownload(file, () =>
      showSnackbar({ text: 'File berhasil di download', duration: 'long' }),
    );
  } catch {
    // The screen stays as it was, for another try.
  }
}

/** A record's file, which only a push message opens here. */
export function Preview({ route }: ScreenProps<keyof typeof TITLES>) {
  const { link = '' } = route.params ?? {};
  const title = TITLES[route.name];
  return (
    <Page
      white
      borderless
      title={title}
      scrolls={false}
      actions={
        <HeaderAction
          title="Unduh"
          icon={<IconDownload />}
          onPress={() => void download(link, title)}
        />
      }
    >
      <StoredFile file={link} label={title} />
    </Page>
  );
}
