import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Press } from '../base/Press';
import { useStateFrom } from '../base/useStateFrom';
import { Collapse } from './Collapse';

type Render<Section> = (section: Section, index: number, isOpen: boolean) => ReactNode;

type AccordionComponentProps<Section> = ViewProps & {
  data: readonly Section[] | undefined;
  renderHeader: Render<Section>;
  renderContent: Render<Section>;
  /** The sections open at first, and again whenever a new list is given; null for none. */
  active?: readonly number[] | null;
};

const FIRST: readonly number[] = [0];
const NONE: readonly number[] = [];

/** Sections of which one is open at a time. */
export function AccordionComponent<Section>({
  data,
  renderHeader,
  renderContent,
  active = FIRST,
  ...rest
}: AccordionComponentProps<Section>) {
  const { activeSections, updateSections } = useAccordion(active ?? NONE);
  return (
    <View {...rest}>
      {data?.map((section, index) => {
        const isOpen = activeSections.includes(index);
        return (
          <View key={index}>
            <Press
              style={styles.header}
              aria-expanded={isOpen}
              onPress={() => updateSections(isOpen ? [] : [index])}
            >
              {renderHeader(section, index, isOpen)}
            </Press>
            <Collapse isOpen={isOpen}>{renderContent(section, index, isOpen)}</Collapse>
          </View>
        );
      })}
    </View>
  );
}

/** The open sections of an accordion; a new `active` list replaces them. */
export function useAccordion(active: readonly number[]) {
  const [activeSections, updateSections] = useStateFrom(active);
  return { activeSections, updateSections };
}

const styles = StyleSheet.create({ header: { justifyContent: 'center', minHeight: 44 } });
