/*
 * Registers a design system modal as a layer, gives its content that layer's id through
 * `OwnLayer`, and draws the layer's notices after the content, hence over it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalParts, type ModalFrameProps } from '../../kit/modal/ModalFrame';
import { FreshLayer } from '../../platform/input/pressPlaces';
import { NoticeLayer } from '../notices/NoticeLayer';
import { useKeptFoot } from '../notices/foot';
import { useKeptPanel } from '../notices/panel';
import { OwnLayer, useLayer } from './layers';

/** Makes the design system's modals layers like the app's own: notices show above them. */
export function KitModalFrame({ isOpen, onBack, children }: ModalFrameProps) {
  const layer = useLayer(isOpen, onBack);
  return (
    <View style={styles.screen}>
      <OwnLayer value={layer}>
        <FreshLayer isOpen={isOpen}>
          <Measured layer={layer}>{children}</Measured>
        </FreshLayer>
      </OwnLayer>
      <NoticeLayer layer={layer} />
    </View>
  );
}

/**
 * A component of its own, so that its hooks run below the providers: called in `KitModalFrame`,
 * they would read any context from around the modal instead.
 */
function Measured({ layer, children }: { layer: string; children: ReactNode }) {
  const panel = useKeptPanel(layer);
  const buttons = useKeptFoot();
  return <ModalParts value={{ panel, buttons }}>{children}</ModalParts>;
}

const styles = StyleSheet.create({ screen: { flex: 1, pointerEvents: 'box-none' } });
