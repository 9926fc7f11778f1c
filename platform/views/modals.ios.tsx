import {
  createContext,
  use,
  useId,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { Modal as NativeModal } from 'react-native';
import { wait } from '../timing/wait';
import { isAnyLeaving, isCovered, isNext, show, want, watchPlaces } from './modalPlaces';
import type { ModalProps, ScreenModalsProps } from './modals.types';

const PAGE = { id: 'page', isOpen: true };
const Surrounding = createContext(PAGE);

/**
 * iOS shows one modal over the page and one over each modal, and drops every other without a word.
 * So a modal waits until the one before it is gone, and leaves before the one that it is in.
 */
export function useModalQueue(visible: boolean) {
  const { id: over, isOpen: mayOpen } = use(Surrounding);
  const [place] = useState({ over, isOpen: true });
  const isWanted = visible && mayOpen;
  const isDue = useSyncExternalStore(watchPlaces, () => isNext(place));
  const [wasOpen, setOpen] = useState(false);
  const isOpen = isWanted && (wasOpen || isDue);
  if (isOpen !== wasOpen) setOpen(isOpen);
  useLayoutEffect(() => (isWanted ? want(place) : undefined), [isWanted, place]);
  return isOpen;
}

/**
 * Around a screen: while another one covers it, as a push message may open one any time, its modals
 * wait unseen.
 */
export function ScreenModals({ isCovered, children }: ScreenModalsProps) {
  return <Surrounding value={{ ...PAGE, isOpen: !isCovered }}>{children}</Surrounding>;
}

/** How long the system takes to close a modal: one that fades, at most, and any other. */
const FADING_MS = 1000;
const CLOSING_MS = 50;
/** How long a screen of its own takes, which answers before it has gone. */
const SYSTEM_SCREEN_MS = 600;

export function Modal({ isOpen, visible = true, children, ...props }: ModalProps) {
  const { id: over } = use(Surrounding);
  const id = useId();
  const place = useRef({ over, isOpen });
  const end = useRef(() => {});
  const [isShown, setShown] = useState(false);
  // To close one with another over it closes only that other, and the page can't be touched again.
  const isHeld = useSyncExternalStore(watchPlaces, () => isCovered(id));
  const isVisible = Boolean(visible) || isHeld;
  // While the upper one fades, it still counts.
  const animationType = over === PAGE.id ? props.animationType : 'none';
  const closingMs = animationType === 'fade' ? FADING_MS : CLOSING_MS;

  useLayoutEffect(() => {
    place.current.isOpen = isOpen;
  }, [isOpen]);
  useLayoutEffect(() => {
    if (!isVisible) return undefined;
    const hide = show(place.current);
    end.current = hide;
    // An unmounted modal doesn't say when it is gone.
    return () => void setTimeout(hide, closingMs);
  }, [isVisible, closingMs]);

  return (
    <NativeModal
      {...props}
      visible={isVisible}
      animationType={animationType}
      supportedOrientations={['portrait', 'portrait-upside-down', 'landscape']}
      onShow={() => setShown(true)}
      onDismiss={() => {
        setShown(false);
        end.current();
      }}
    >
      <Surrounding value={{ id, isOpen: isOpen && isShown }}>{children}</Surrounding>
    </NativeModal>
  );
}

/**
 * Opens a screen of the system's own, such as the gallery. A sheet that leaves under it would take
 * it along, and one that leaves while it still closes would stay, unseen, over the page.
 */
export async function overModals<Answer>(open: () => Promise<Answer>): Promise<Answer> {
  do await wait(CLOSING_MS);
  while (isAnyLeaving());
  try {
    return await open();
  } finally {
    await wait(SYSTEM_SCREEN_MS);
  }
}
