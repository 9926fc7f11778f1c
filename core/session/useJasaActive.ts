import { useFeatureFlag } from '../flags/remoteFlags';
import { useAppSelector } from '../state/appState';
import { selectUser } from './selectors';

/** Whether this seller has the new look of services: the switch is on, and the list knows them. */
export function useJasaActive(): boolean {
  const isOn = useFeatureFlag('revamp_services');
  const { email = '' } = useAppSelector(selectUser);
  const allowed = useAppSelector(({ core }) => core.servicesWhitelist.jasaWhitelist);
  // Nobody listed means everybody.
  return isOn && (allowed.length === 0 || allowed.includes(email));
}
