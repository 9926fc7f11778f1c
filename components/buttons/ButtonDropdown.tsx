/*
 * Opens a menu under an icon button. A press first measures where the button is, and the menu
 * becomes visible only once that position is stored. It is rendered through Presented, outside the
 * button's own press area, and closes by the back action, a press on the backdrop, or the choice
 * of an entry.
 */
import { useRef, useState, type ComponentRef, type ReactNode } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { centred, floating, makeStyles, useRoom } from '../../foundation/theme';
import { measureInFrame } from '../../platform/views/frame';
import { Press } from '../base/Press';
import { Spinner } from '../base/Spinner';
import { Presented } from '../presenter/Presented';

type MenuEntry = { name: string; onPress: () => void };

type ButtonDropdownProps = {
  icon?: ReactNode;
  /**
   * Names serve as React keys, so they must differ within one menu.
   */
  menu: readonly MenuEntry[];
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  /** What a screen reader calls the button. */
  label?: string;
};

/** How far the menu's top edge lies under that of the button. */
const BELOW = 46;

/** An icon that opens a small menu. */
export function ButtonDropdown(props: ButtonDropdownProps) {
  const { icon, menu, isLoading, style, label = 'Menu' } = props;
  const styles = useStyles();
  const button = useRef<ComponentRef<typeof View>>(null);
  const [isOpen, setOpen] = useState(false);
  const [top, setTop] = useState(0);
  const { width } = useRoom();
  const close = () => setOpen(false);
  const toggle = () => {
    if (isOpen) return close();
    // Without a mounted view there is nothing to measure, and the press does nothing.
    if (!button.current) return;
    // Measured anew at each opening, as the button may have moved since, for instance by
    // scrolling. A button at y 100 puts the menu's top at 146, two points below a button of the
    // minimum height of 44.
    measureInFrame(button.current, (_x, y) => {
      setTop(y + BELOW);
      setOpen(true);
    });
  };
  return (
    <View ref={button}>
      <Press
        style={[styles.button, isOpen && styles.open, style]}
        onPress={toggle}
        disabled={isLoading}
        isBusy={isLoading}
        aria-expanded={isOpen}
        aria-label={label}
      >
        {isLoading ? <Spinner size={20} /> : icon}
      </Press>
      <Presented
        visible={isOpen}
        kind="cover"
        motion="fade"
        dim={0}
        onBack={close}
        onBackdrop={close}
        label={label}
        style={[styles.menu, { top, width: width * 0.55 }]}
      >
        {menu.map(({ name, onPress }) => (
          <Press
            key={name}
            style={styles.entry}
            onPress={() => {
              // The menu is told to close before the entry's action runs, so it closes even if
              // that action throws.
              close();
              onPress();
            }}
          >
            <Text style={styles.name}>{name}</Text>
          </Press>
        ))}
      </Presented>
    </View>
  );
}

/**
 * The menu's own values follow the shared card and floating styles because later keys win: flex 0
 * makes it as tall as its entries.
 */
const useStyles = makeStyles((c, text, card) => ({
  button: {
    ...centred,
    minWidth: 44,
    minHeight: 44,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: c.text,
  },
  open: { backgroundColor: c.containerMilky },
  menu: { ...card, ...floating(c), flex: 0, position: 'absolute', right: 30, borderRadius: 5 },
  entry: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 16 },
  name: text.regular14,
}));
