/*
 * Draws turning wheels on which a day, a time or one of a few texts is chosen, by scrolling or by
 * pressing a row. The value lives with the parent: a column reports a new one, the parent renders
 * again, and the changed index makes the list scroll there. Scrolling becomes a value once the
 * wheel has come to rest, or earlier when a touch begins elsewhere. Refs shared by the scroll,
 * touch and index handlers tell a turn by the user from one the column makes by itself, so that
 * rows passed on the way aren't chosen.
 */
import { useEffect, useRef, type ComponentRef, type ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  Text,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { centred, makeStyles, openSans } from '../../foundation/theme';
import { QuickPresses } from '../../platform/input/pressPlaces';
import { tabStop } from '../../platform/input/tabStop';
import { touchStarts } from '../../platform/input/touchStarts';
import { Press } from '../base/Press';
import { startsSwipes, useKeepTouch } from '../presenter/keepTouch';
import { dayColumns, timeColumns, type Limits, type WheelColumn } from './wheelColumns';

type DateWheelProps = Limits & {
  date: Date;
  mode?: 'date' | 'time' | (string & {});
  onDateChange: (date: Date) => void;
};

/** Turned or pressed to choose a day, or with `mode` "time" a time. */
export function DateWheel({ date, mode, onDateChange, ...limits }: DateWheelProps) {
  // The columns are worked out anew from the date at each render, so turning the month also
  // changes how many days are offered and what `put` starts from.
  const columns = mode === 'time' ? timeColumns(date, limits) : dayColumns(date, limits);
  return (
    <Frame>
      {columns.map((column) => (
        <Column
          key={column.name}
          {...column}
          onChange={(value) => onDateChange(column.put(value))}
        />
      ))}
    </Frame>
  );
}

type TextWheelProps = {
  /** What a screen reader calls it. */
  name: string;
  texts: readonly string[];
  /** The place of the chosen text. */
  index: number;
  onChange: (index: number) => void;
};

/** The same for one of a few texts. */
export function TextWheel({ name, texts, index, onChange }: TextWheelProps) {
  const options = texts.map((text, value) => ({ value, text }));
  return (
    <Frame>
      <Column name={name} value={index} options={options} onChange={onChange} />
    </Frame>
  );
}

function Frame({ children }: { children: ReactNode }) {
  const styles = useStyles();
  const keepTouch = useKeepTouch();
  return (
    <View
      style={styles.wheel}
      onStartShouldSetResponderCapture={() => {
        // Runs in the capture phase, before a row or the list can take the touch; returning false
        // leaves the touch to them.
        keepTouch();
        return false;
      }}
    >
      <View style={styles.band} />
      <QuickPresses>{children}</QuickPresses>
    </View>
  );
}

const ROW = 44;
/**
 * Two rows above the band and two below it: 5 × 44 makes the wheel 220 high, and the band covers
 * 88 to 132.
 */
const ROWS = 5;
const REST_MS = 100;

/** While a wheel turns: it is at rest when the time runs out. */
type Roll = { timer: ReturnType<typeof setTimeout>; stop: () => void };

type ColumnProps = Omit<WheelColumn, 'put'> & { onChange: (value: number) => void };

function Column({ name, value, options, onChange }: ColumnProps) {
  const styles = useStyles();
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const isPlaced = useRef(false);
  const roll = useRef<Roll>(undefined);
  const isHeld = useRef(false);
  /** It turns by itself to what was chosen. */
  const isGuided = useRef(false);
  const index = options.findIndex((option) => option.value === value);

  // The first placement jumps, later ones are animated. The guided mark keeps a touch elsewhere
  // from reporting a row that is only passing by during the animation.
  useEffect(() => {
    list.current?.scrollTo({ y: index * ROW, animated: isPlaced.current });
    isPlaced.current = true;
    isGuided.current = true;
  }, [index]);
  useEffect(() => () => clearTimeout(roll.current?.timer), []);
  // A button that takes what is chosen may be pressed before the wheel has come to rest.
  useEffect(
    () =>
      touchStarts.add(() => {
        // By then the wheel knows whether the finger is its own.
        setTimeout(() => {
          // Ends only a roll that the user began, and only when the latest touch was outside this
          // column. The held mark is cleared after each touch, so it never speaks of an older one.
          if (!isHeld.current && !isGuided.current) roll.current?.stop();
          isHeld.current = false;
        });
      }),
    [],
  );

  const stopAt = (offset: number) => {
    // Two empty rows lie above the options, so option n is in the band at offset n × 44: 362 / 44
    // is 8.2, which gives option 8. Pulled beyond either end there is no option and nothing is
    // reported, nor is a value that is already chosen.
    const option = options[Math.round(offset / ROW)];
    if (option && option.value !== value) onChange(option.value);
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    // Each event starts the wait again, and `stop` keeps the offset of the latest event, so it can
    // also be called before the time is up.
    clearTimeout(roll.current?.timer);
    const stop = () => {
      clearTimeout(roll.current?.timer);
      roll.current = undefined;
      isGuided.current = false;
      stopAt(y);
    };
    roll.current = { timer: setTimeout(stop, REST_MS), stop };
  };
  return (
    <ScrollView
      ref={list}
      role="radiogroup"
      aria-label={name}
      style={name === 'Bulan' ? styles.wide : styles.column}
      contentOffset={{ x: 0, y: index * ROW }}
      // Phones stop at each interval; browsers at each child of a paged list.
      snapToInterval={ROW}
      pagingEnabled
      decelerationRate="fast"
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
      onTouchStart={() => {
        isHeld.current = true;
        isGuided.current = false;
      }}
    >
      <View style={styles.row} {...startsSwipes} />
      <View style={styles.row} {...startsSwipes} />
      {options.map((option) => (
        <Press
          key={option.value}
          style={styles.row}
          hitSlop={0}
          {...tabStop(option.value === value)}
          role="radio"
          aria-checked={option.value === value}
          aria-label={option.text}
          onPress={() => onChange(option.value)}
        >
          <Text style={[styles.text, option.value === value && styles.chosen]}>{option.text}</Text>
        </Press>
      ))}
      <View style={styles.row} {...startsSwipes} />
      <View style={styles.row} {...startsSwipes} />
    </ScrollView>
  );
}

const useStyles = makeStyles((c, text) => ({
  wheel: { flexDirection: 'row', alignSelf: 'center', width: 300, height: ROW * ROWS },
  band: {
    ...StyleSheet.absoluteFill,
    top: ROW * 2,
    bottom: ROW * 2,
    borderRadius: 8,
    backgroundColor: c.containerMilky,
  },
  column: { flex: 1 },
  wide: { flex: 1.6 },
  row: { ...centred, height: ROW },
  text: { ...text.regular16, color: c.textInactive },
  chosen: { fontFamily: openSans.semiBold, color: c.text },
}));
