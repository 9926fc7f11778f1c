/*
 * Draws one line of the report history: the name, the status, and a button that saves the file, or
 * the column titles in the same layout. The status name from the server decides both the wording
 * and the action. Saving downloads the file under a name built from the row's own name, and
 * reports the result in a snackbar. Each row holds its own saving state, so one download doesn't
 * turn the other rows into spinners.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Spinner } from '../../../components/base/Spinner';
import { ButtonIcon } from '../../../components/buttons/ButtonIcon';
import { showDownload } from '../../../components/viewer/showDownload';
import { formatDate } from '../../../foundation/dates';
import { setErrorMessage } from '../../../foundation/errors';
import { fileNameIn, setImageUrl } from '../../../foundation/files';
import { IconClockGray, IconDownload } from '../../../foundation/icons';
import { showSnackbar } from '../../../foundation/notices';
import { lineBelow, makeStyles, row } from '../../../foundation/theme';
import { files } from '../../../platform/files/files';
import type { ExportHistoryEntry } from '../../../services/types/export';

type ListHistoryExportProps = { data?: ExportHistoryEntry; isHeader?: boolean };

/**
 * These must match the server's status names exactly, as they are compared as plain text. The
 * seller reads other words for them.
 */
const READY = 'Selesai';
const FAILED = 'Gagal';

/** A report with its status and its file, or the titles of these columns. */
export function ListHistoryExport({ data = {}, isHeader = false }: ListHistoryExportProps) {
  // Called before the header's early return, so that the hook runs on every render.
  const styles = useStyles();
  if (isHeader) {
    return (
      <View style={[styles.row, styles.header]}>
        <Text style={[styles.name, styles.title]}>Nama Laporan</Text>
        <Text style={[styles.status, styles.title]}>Status</Text>
        <Text style={[styles.action, styles.title, styles.right]}>Action</Text>
      </View>
    );
  }
  // The time goes down to the second and has no colons or spaces, so it can serve as a file name
  // as well as a label.
  const name = `Export_Daftar_Transaksi_${formatDate(data.created_at, 'YYYY-MM-DD_HH-mm-ss')}`;
  return (
    <View style={styles.row}>
      <Text style={styles.name}>{name}</Text>
      <Status name={data.status_name} />
      <View style={styles.action}>
        <Action name={name} report={data} />
      </View>
    </View>
  );
}

/**
 * Any other status is shown just as the server names it, and stays uncoloured.
 */
function Status({ name }: { name: string | undefined }) {
  const styles = useStyles();
  if (name === READY) return <Text style={[styles.status, styles.ready]}>Berhasil</Text>;
  if (name === FAILED) return <Text style={[styles.status, styles.failed]}>Tidak Berhasil</Text>;
  return <Text style={styles.status}>{name}</Text>;
}

function Action({ name, report }: { name: string; report: ExportHistoryEntry }) {
  // The hook comes before the returns below, which keeps the order of hooks the same when a report
  // changes from waiting to ready.
  const { isSaving, save } = useReportFile(name, report.file_path);
  if (isSaving) return <Spinner size="small" />;
  // Neither ready nor failed means that the report is still being made, so a clock stands where
  // the button will be. A failed one does get the button, but disabled.
  if (report.status_name !== READY && report.status_name !== FAILED) return <IconClockGray />;
  return (
    <ButtonIcon
      icon={<IconDownload />}
      label={`Download ${name}`}
      disabled={report.status_name === FAILED}
      onPress={() => void save()}
    />
  );
}

const SAVED = 'Download Berhasil. Silakan cek file yang telah diunduh di perangkat Anda.';

/** As the last part of the address ends; only letters and figures make it into the name. */
const endingOf = (address: string) => /\.[a-z\d]+$/i.exec(fileNameIn(address))?.[0] ?? '';

/** Saves a report on the device. */
function useReportFile(name: string, address = '') {
  // While this is true the spinner replaces the button, so a second press can't start the same
  // download.
  const [isSaving, setSaving] = useState(false);
  return {
    isSaving,
    async save() {
      setSaving(true);
      try {
        // The milliseconds keep repeated downloads of one report apart. For a file x.csv the
        // result is the name, an underscore, the milliseconds and ".csv"; without a recognisable
        // ending nothing is added.
        const file = `${name}_${Date.now()}${endingOf(address)}`;
        const saved = await files.download({ url: setImageUrl(address), name: file });
        // The notice is handed over as a callback, so showDownload decides when it appears.
        await showDownload(saved, () => showSnackbar({ text: SAVED, duration: 'long' }));
      } catch (error) {
        showSnackbar({ text: setErrorMessage(error), duration: 'long' });
      }
      // Reached after a success and after a caught error alike, so the button comes back in both
      // cases.
      setSaving(false);
    },
  };
}

const useStyles = makeStyles((c, text) => ({
  row: { ...row, ...lineBelow(c), gap: 8, paddingVertical: 12 },
  header: { paddingVertical: 16 },
  title: text.bold12,
  // On the narrowest phone the longest pieces of both just fit, "Berhasil" also in large letters.
  name: { ...text.regular12, flex: 5, minWidth: 0 },
  status: { ...text.regular12, flex: 2, minWidth: 0, textAlign: 'center' },
  ready: { color: c.success },
  failed: { color: c.danger },
  action: { width: 56, alignItems: 'flex-end' },
  right: { textAlign: 'right' },
}));
