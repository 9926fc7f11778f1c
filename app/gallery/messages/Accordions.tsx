/*
 * Shows an accordion of three bank channels whose header sign follows isOpen, with the same answer
 * under each.
 */
import { Text } from 'react-native';
import { AccordionComponent } from '../../../components/featureModal';
import { Group } from '../Group';

/**
 * The trailing space keeps the four copies apart when joined.
 */
const ANSWER = 'Faktur pajak dapat diunggah setelah pesanan selesai. '.repeat(4);

export function Accordions() {
  return (
    <Group title="AccordionComponent">
      <AccordionComponent
        data={['ATM', 'Mobile Banking', 'Internet Banking']}
        renderHeader={(bank, _, isOpen) => (
          <Text style={{ paddingVertical: 12 }}>{`${isOpen ? '-' : '+'} ${bank}`}</Text>
        )}
        renderContent={() => <Text style={{ paddingBottom: 12 }}>{ANSWER}</Text>}
      />
    </Group>
  );
}
