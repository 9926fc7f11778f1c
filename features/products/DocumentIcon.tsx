import { IconExcel, IconPdf, IconWord } from '../../foundation/icons';

/** For a document, by its name's ending. */
export function DocumentIcon({ ending }: { ending: string }) {
  if (ending === 'pdf') return <IconPdf />;
  return ending.startsWith('doc') ? <IconWord /> : <IconExcel />;
}
