import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';
import type { VectorProps } from './Vector.types';

/** The browser reads the drawing itself. As components each of its lines would be one. */
export function Vector({ xml, style, ...size }: VectorProps) {
  const [, viewBox, shapes = ''] = /viewBox="([^"]+)"[^>]*>(.*)<\/svg>/s.exec(xml) ?? [];
  return (
    <svg
      {...size}
      viewBox={viewBox}
      style={StyleSheet.flatten(style) as CSSProperties}
      dangerouslySetInnerHTML={{ __html: shapes }}
    />
  );
}
