import { useEffect, useRef, useState, type ReactNode } from 'react';
import { View, type HostInstance } from 'react-native';
import { TooltipWalkthrough } from '../../../components/walkthrough/TooltipWalkthrough';
import { setWalkthroughCore } from '../../../core/session/profile';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { scrollIntoView } from '../../../platform/scrollIntoView';

/** The page has scrolled by then. */
const DELAY_MS = 750;

/** Shows a seller once where the pre-order switch is: around the box that holds it. */
export function PreorderHint({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const wasShown = useAppSelector((state) => Boolean(state.core.walkthrough.preOrder));
  const [isOpen, setOpen] = useState(false);
  const box = useRef<HostInstance>(null);
  useEffect(() => {
    if (wasShown) return undefined;
    if (box.current) scrollIntoView(box.current);
    const timer = setTimeout(() => setOpen(true), DELAY_MS);
    return () => clearTimeout(timer);
  }, [wasShown]);
  const close = () => {
    dispatch(setWalkthroughCore('preOrder', true));
    setOpen(false);
  };
  return (
    <View ref={box}>
      <TooltipWalkthrough
        visible={isOpen}
        title="Aktifkan Pre order"
        description="Anda dapat mengaktifkan fitur pre order dengan klik toggle switch."
        customBtnTitle="Mengerti"
        onClose={close}
      >
        {children}
      </TooltipWalkthrough>
    </View>
  );
}
