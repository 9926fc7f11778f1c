/*
 * Lays the entries from `useMenu` out as a wrapping grid of round buttons. The entry for fund
 * disbursement is wrapped in a walkthrough tooltip, whose state `useFundTooltip` keeps. The menu
 * measures its own position and passes it to that hook together with `scrollTo`.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Gap } from '../../../components/base/Gap';
import { TooltipWalkthrough } from '../../../components/walkthrough/TooltipWalkthrough';
import { makeStyles, normalize, useColors, useRoom } from '../../../foundation/theme';
import { useFundTooltip } from '../prompts/useFundTooltip';
import { CircleButton } from './CircleButton';
import { FUND_DISBURSEMENT, useMenu, type MenuEntry } from './useMenu';

type MenuProps = { hasFundAccess: boolean; scrollTo: (top: number) => void };

/** From this width on the shorter side a window is a tablet's. */
const TABLET = 600;

/** The shortcuts to the store's other screens. */
export function Menu({ hasFundAccess, scrollTo }: MenuProps) {
  const styles = useStyles();
  const { border } = useColors();
  const { width, height } = useRoom();
  // The block's top edge within its parent, 0 until the first layout reports it.
  const [top, setTop] = useState(0);
  // Labels serve as React keys and also pick out the fund entry, so they must be unique.
  const entries = useMenu(hasFundAccess);
  const tooltip = useFundTooltip(hasFundAccess, top, scrollTo);
  // The shorter side decides, so turning a phone does not make it a tablet. At a width of 375 a
  // cell gets 125 − 22 = 103, and its padding adds 16, which makes 119. Three cells take 357 and
  // leave 18, half of it as the grid's left padding.
  const cellWidth = Math.min(width, height) >= TABLET ? normalize(75) : width / 3 - 22;
  return (
    <View style={styles.block} onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)}>
      <Gap lineBottom={1} borderColor={border} />
      <Text role="heading" style={styles.heading}>
        Manajemen Toko
      </Text>
      <View style={styles.grid}>
        {entries.map((entry) =>
          entry.label === FUND_DISBURSEMENT ? (
            <FundEntry key={entry.label} {...entry} width={cellWidth} tooltip={tooltip} />
          ) : (
            <Entry key={entry.label} {...entry} width={cellWidth} />
          ),
        )}
      </View>
    </View>
  );
}

type EntryProps = MenuEntry & { width: number };

/**
 * The label is both the text under the circle and the name for screen readers.
 */
function Entry({ label, Icon, open, width }: EntryProps) {
  const styles = useStyles();
  return (
    <CircleButton
      withIcons
      milky
      icon={<Icon />}
      onPress={open}
      label={label}
      areaStyle={[styles.cell, { width }]}
    >
      <Text style={styles.label}>{label}</Text>
    </CircleButton>
  );
}

/** The entry that a walkthrough points at. */
function FundEntry({
  tooltip,
  ...entry
}: EntryProps & { tooltip: ReturnType<typeof useFundTooltip> }) {
  // Closes the tooltip before it navigates, so the walkthrough is not left open behind the next
  // screen.
  const goOn = () => {
    tooltip.close();
    entry.open();
  };
  return (
    <TooltipWalkthrough
      visible={tooltip.isVisible}
      placement="bottom"
      title="Terdapat Status Baru!"
      description="Selengkapnya bisa dilihat pada menu Pencairan Dana ini         "
      currentStep={1}
      maxStep={6}
      onNext={goOn}
    >
      <Entry {...entry} />
    </TooltipWalkthrough>
  );
}

const useStyles = makeStyles((_, text) => ({
  block: { marginBottom: 16 },
  heading: { ...text.bold14, marginTop: 16, marginHorizontal: 16 },
  // Three cells leave 18 points of the window's width.
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingLeft: 9 },
  // Inner room, not a margin: the walkthrough lights the whole cell up.
  cell: { alignItems: 'center', gap: 8, boxSizing: 'content-box', padding: 8 },
  label: { ...text.regular12, textAlign: 'center' },
}));
