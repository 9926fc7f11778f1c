import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

type Navigation = NavigationProp<ParamListBase>;

/** The screen of the root stack: the tabs' own bar belongs to none of the tabs. */
const outermost = (navigation: Navigation): Navigation => {
  const parent = navigation.getParent();
  return parent ? outermost(parent) : navigation;
};

/** Whether another screen lies over this one. What lies outside all screens is never covered. */
export function useIsCovered() {
  const inner = use(NavigationContext);
  const navigation = inner && outermost(inner);
  const watch = (tell: () => void) => {
    const stops = [navigation?.addListener('focus', tell), navigation?.addListener('blur', tell)];
    return () => {
      for (const stop of stops) stop?.();
    };
  };
  return useSyncExternalStore(watch, () => navigation !== undefined && !navigation.isFocused());
}
