/*
 * Shows a PDF of the web as a column of pictures. An effect reads the file and has it drawn, and
 * each page is added to the state as it comes, so the first can show before the last is drawn. A
 * change of address or an unmount makes the running drawing's pages and errors count for nothing.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { isWebAddress } from '../web/WebView.types';
import type { PdfViewProps } from './PdfView.types';
import { files } from './files';
import { drawPdf, type PdfPage } from './pdfPages';

/** A PDF of the web. Phones' browsers show none inside a page, so each of its pages is a picture. */
export function PdfView({ uri, waiting, onError, label, style }: PdfViewProps) {
  const [shown, setShown] = useState<{ uri: string; pages: PdfPage[] }>({ uri, pages: [] });
  const fail = useEffectEvent(() => onError?.());
  useEffect(() => {
    let isCurrent = true;
    // The first page of a new address replaces the old document's pages instead of joining them.
    const add = (page: PdfPage) =>
      isCurrent &&
      setShown((now) => ({ uri, pages: [...(now.uri === uri ? now.pages : []), page] }));
    const draw = async () => {
      if (!isWebAddress(uri)) throw new Error('Not an address of the web');
      await drawPdf(await files.read(uri), add);
    };
    draw().catch(() => isCurrent && fail());
    return () => {
      isCurrent = false;
    };
  }, [uri]);
  // Just after a change of address the state still holds the old document, which mustn't show.
  if (shown.uri !== uri || shown.pages.length === 0) {
    return <View style={[style, styles.waiting]}>{waiting}</View>;
  }
  return (
    <ScrollView style={style} aria-label={label}>
      {shown.pages.map((page) => (
        <Image
          key={page.address}
          source={{ uri: page.address }}
          style={[styles.page, { aspectRatio: page.width / page.height }]}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  waiting: { alignItems: 'center', justifyContent: 'center' },
  page: { width: '100%', marginBottom: 8 },
});
