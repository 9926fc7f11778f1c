import { useIsFocused } from '@react-navigation/native';
import { useOnArrival } from '../../core/navigation/useOnFocus';
import { selectSeller } from '../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { selectPoAccess } from './selectors';
import { getAllowedPoFinancing } from './store/loan/actions';

/** Whether the seller may finance purchase orders, asked each time the screen comes into view. */
export function usePoAccess() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // A link opens the screen before the profile is there, and without it there is nobody to ask for.
  const sellerId = useAppSelector((state) => selectSeller(state)?._id);
  const wanted = isFocused && sellerId;
  useOnArrival(() => {
    if (wanted) void dispatch(getAllowedPoFinancing());
  }, wanted);
  return useAppSelector(selectPoAccess);
}
