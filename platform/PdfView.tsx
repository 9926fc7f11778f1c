import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { files } from './files';
import { holdFile } from './heldFiles';
import type { PdfViewProps } from './PdfView.types';
import { isWebAddress } from './WebView.types';

/** As a PDF whatever the server calls it, so that no page of another kind opens. */
async function fetchPdf(uri: string) {
  if (!isWebAddress(uri)) throw new Error('Not an address of the web');
  return holdFile(new Blob([await files.read(uri)], { type: 'application/pdf' }));
}

/** A PDF of the web, in the browser's own viewer. */
export function PdfView({ uri, onError, label, style }: PdfViewProps) {
  const [shown, setShown] = useState({ uri: '', address: '' });
  const fail = useEffectEvent(() => onError?.());
  useEffect(() => {
    let isCurrent = true;
    fetchPdf(uri).then(
      (address) => isCurrent && setShown({ uri, address }),
      () => isCurrent && fail(),
    );
    return () => {
      isCurrent = false;
    };
  }, [uri]);
  return (
    <View style={style}>
      {shown.uri === uri && (
        <embed
          type="application/pdf"
          src={`${shown.address}#toolbar=0&view=FitH`}
          title={label}
          style={{ flex: 1, width: '100%', height: '100%', border: 0 }}
        />
      )}
    </View>
  );
}
