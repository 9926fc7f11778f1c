import { use } from 'react';
import { SafeAreaInsetsContext, type EdgeInsets } from 'react-native-safe-area-context';

const NONE: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** What the phone's own bars cover; nothing where no screen surrounds the view. */
export const useInsets = () => use(SafeAreaInsetsContext) ?? NONE;
