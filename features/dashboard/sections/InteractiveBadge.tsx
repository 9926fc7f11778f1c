import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { usePromptQueue } from '../../../components/presenter/promptQueue';
import { TooltipWalkthrough } from '../../../components/walkthrough/TooltipWalkthrough';
import { useNav } from '../../../core/navigation/navigation';
import { isIntroduced, keepIntroduced } from '../../../core/session/introductions';
import { VAR_STORAGE } from '../../../foundation/deviceStorage';
import { makeStyles, row } from '../../../foundation/theme';

const LEAVE_MS = 500;

type InteractiveBadgeProps = {
  title?: string;
  buttonTitle?: string;
  onPressButton?: () => void;
  /** Before the title. */
  RightIcon?: ReactNode;
  /** After the button's title. */
  LeftIcon?: ReactNode;
};

/** The row with the income balance, which a walkthrough introduces. */
export function InteractiveBadge(props: InteractiveBadgeProps) {
  const { title, buttonTitle, onPressButton, RightIcon, LeftIcon } = props;
  const styles = useStyles();
  const { showTooltip, goToIncomeBalance } = useInteractiveBadge();
  const isIntroducing = usePromptQueue(showTooltip);
  return (
    <View style={styles.place}>
      <TooltipWalkthrough
        visible={isIntroducing}
        placement="bottom"
        title="Fitur Baru Saldo Pendapatan!"
        description="Berasal dari pendapatan pada transaksi di Vorna UMKM. Dengan klik pada bagian ini, Anda akan diarahkan ke menu Saldo Pendapatan"
        maxStep={2}
        currentStep={1}
        onNext={goToIncomeBalance}
      >
        <View style={styles.card}>
          <View style={styles.half}>
            {RightIcon}
            <Text style={styles.title}>{title}</Text>
          </View>
          <Press
            style={[styles.half, styles.end]}
            onPress={() => onPressButton?.()}
            aria-label={[title, buttonTitle].filter(Boolean).join(', ')}
          >
            <Text style={styles.amount}>{buttonTitle}</Text>
            {LeftIcon}
          </Press>
        </View>
      </TooltipWalkthrough>
    </View>
  );
}

/** The first of the two steps that introduce the income balance; the second is on its own screen. */
function useInteractiveBadge() {
  const nav = useNav();
  const [showTooltip, setTooltip] = useState(false);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    // It waits for the answer: whoever has seen the step must not see it flash up each time.
    const introduce = async () => setTooltip(!(await isIntroduced(VAR_STORAGE.INCOME_BALANCE)));
    void introduce();
    return () => clearTimeout(leaving.current);
  }, []);

  const goToIncomeBalance = () => {
    setTooltip(false);
    void keepIntroduced(VAR_STORAGE.INCOME_BALANCE);
    // Two sheets can't change places in one moment: the bubble fades out first.
    leaving.current = setTimeout(
      () => nav.navigate('income-balance-detail', { openTooltip: true }),
      LEAVE_MS,
    );
  };
  return { showTooltip, goToIncomeBalance };
}

const useStyles = makeStyles((c, text, card) => ({
  place: { marginHorizontal: 16, marginBottom: 16 },
  card: { ...card, flexDirection: 'row', gap: 8, paddingHorizontal: 12 },
  half: { ...row, flexShrink: 1, gap: 8, minHeight: 48 },
  // A high amount takes room of the title's half.
  end: { flexGrow: 1, flexShrink: 0, minWidth: '50%', justifyContent: 'flex-end' },
  title: { ...text.semiBold12, flexShrink: 1 },
  amount: { ...text.bold14, color: c.secondary },
}));
