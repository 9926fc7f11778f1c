import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { later } from '../../components/base/Late';
import { LoaderComponent } from '../../components/base/LoaderComponent';
import { openLink } from '../../core/navigation/linking';
import { useNav } from '../../core/navigation/navigation';
import { screenCode } from '../../core/navigation/screenCode';
import { getProfile } from '../../core/session/profile';
import { selectIsComplete } from '../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { makeStyles } from '../../foundation/theme';
import { selectInitialUrl } from '../registration/selectors';

const PrepareData = later(async () => (await import('./parts/PrepareData')).PrepareData);

/** Decides after every sign-in where the seller goes on. */
export function RegisterGate() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { reset } = useNav();
  const isLoading = useAppSelector((state) => state.core.isLoading);
  const failure = useAppSelector(({ core }) => (core.isError ? (core.message ?? '') : undefined));
  const isComplete = useAppSelector(selectIsComplete);
  const initialUrl = useAppSelector(selectInitialUrl);
  const isFocused = useIsFocused();

  // Also when the seller comes back: the answer to the company's data may have got lost. Before the
  // painting, else the page below shows for a moment.
  const load = () => void dispatch(getProfile());
  const loadAgain = useEffectEvent(load);
  useLayoutEffect(() => {
    if (isFocused) loadAgain();
  }, [isFocused]);

  // The data-completion wizard opens on top of this screen and leads on by itself.
  useEffect(() => {
    if (!isComplete || !isFocused) return;
    reset('drawer');
    openLink(initialUrl);
  }, [isComplete, initialUrl, isFocused, reset]);

  if (isLoading || isComplete) {
    return (
      <View style={styles.page}>
        <LoaderComponent loading={!isComplete || !screenCode.isHere('drawer')} dim={0} />
      </View>
    );
  }
  return <PrepareData failure={failure} onRetry={load} />;
}

const useStyles = makeStyles((c) => ({ page: { flex: 1, backgroundColor: c.container } }));
