/*
 * Shows one yes-or-no value in two ways: a toggle beside the title or, with `jasaActive`, a row
 * with a tick above the explanation. The value belongs to the caller, and both controls report
 * through `setValue`.
 */
import { Text } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { Tick } from '../../../../components/base/Tick';
import { ToggleMain } from '../../../../components/choices/ToggleMain';
import { makeStyles, row } from '../../../../foundation/theme';
import { Section } from './Section';

type PdnProps = { value: boolean; setValue: (value: boolean) => void; jasaActive: boolean };

/** Whether it is made in the country. */
export function SectionPdn({ value, setValue, jasaActive }: PdnProps) {
  const styles = useStyles();
  // The two conditions are opposites, so there is just one control at a time. The toggle passes
  // its own argument on, while the row works out `!value` itself and needs the role and
  // `aria-checked` to be announced as a checkbox.
  return (
    <Section
      title="PDN"
      end={!jasaActive && <ToggleMain label="PDN" active={value} onToggleChange={setValue} />}
    >
      {jasaActive && (
        <Press
          style={styles.row}
          onPress={() => setValue(!value)}
          role="checkbox"
          aria-checked={value}
        >
          <Tick isOn={value} />
          <Text style={styles.text}>Produk Dalam Negeri (PDN)</Text>
        </Press>
      )}
      <Text style={jasaActive ? styles.text : styles.info}>
        Produk Dalam Negeri (PDN) merupakan barang yang dibuat dan/atau Jasa yang dilakukan oleh
        Pelaku Usaha di Indonesia.
      </Text>
    </Section>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { ...row, gap: 12, minHeight: 44 },
  text: { ...text.regular14, lineHeight: 21 },
  info: { ...text.regular12, lineHeight: 18, color: c.textAshen },
}));
