/*
 * Shows a PDF from a web address; for any other address it leaves an empty view and calls onError.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import Pdf from 'react-native-pdf';
import { isWebAddress } from '../web/WebView.types';
import type { PdfViewProps } from './PdfView.types';
import { encodedAddress } from './phoneFiles';

/** A PDF of the web, kept on the phone once it was shown. */
export function PdfView({ uri, waiting, onError, style }: PdfViewProps) {
  const isRefused = !isWebAddress(uri);
  const refuse = useEffectEvent(() => onError?.());
  // Reported after rendering, as the parent may set state in onError. A new onError function alone
  // doesn't report again.
  useEffect(() => {
    if (isRefused) refuse();
  }, [isRefused]);
  if (isRefused) return <View style={style} />;
  return (
    <Pdf
      source={{ uri: encodedAddress(uri), cache: true }}
      trustAllCerts={false}
      renderActivityIndicator={() => waiting}
      onError={onError}
      style={style}
    />
  );
}
