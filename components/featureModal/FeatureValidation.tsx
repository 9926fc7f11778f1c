import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { WHITELIST_FEATURE_FLAG_KEY } from '../../core/flags/featureFlag';
import { fetchRemoteValue } from '../../core/flags/remoteFlags';
import { selectUser } from '../../core/session/selectors';
import { useAppSelector } from '../../core/state/appState';
import { FEATURE_FLAG_MONET } from '../../foundation/constants/finance';
import { noop } from '../../foundation/values';
import { remoteConfig } from '../../platform/app/remoteConfig';
import type { UserData } from '../../services/types/user';

type FeatureValidationProps = {
  /** The remote switch. */
  envar: string;
  /** The member to read when the switch holds a JSON record. */
  envarKey?: string;
  whitelistType?: string;
  renderOldView?: () => ReactNode;
  renderNewView?: () => ReactNode;
  onRenderNew?: (isNew: boolean) => void;
};

type Gate = Pick<FeatureValidationProps, 'envar' | 'envarKey' | 'whitelistType'>;

/** Whether the remote configuration opens a gate to a user. */
async function isOpen({ envar, envarKey, whitelistType }: Gate, user: UserData) {
  const listKey = whitelistType && WHITELIST_FEATURE_FLAG_KEY[whitelistType];
  const timing = { timeoutMs: 5000, maxAgeSec: 0 };
  const { text } = await fetchRemoteValue(envar, envarKey ? '{}' : '', timing);
  // Without a member to read, any text counts as on, "false" too.
  const isOn = Boolean(envarKey && text ? JSON.parse(text)[envarKey] : text);
  // The same fetch has brought the list.
  const users: unknown[] = JSON.parse((listKey && remoteConfig.value(listKey).text) || '[]');
  return isOn && (users.length === 0 || users.includes(user.id));
}

/** Shows one of two views, by a remote switch and the list of users it is meant for. */
export function FeatureValidation(props: FeatureValidationProps) {
  const { envar, envarKey, whitelistType, renderOldView, renderNewView, onRenderNew } = props;
  const user = useAppSelector(selectUser);
  const [isNew, setIsNew] = useState(false);
  // The transaction fee is there for everybody, also without a connection.
  const isAlwaysNew = envar === FEATURE_FLAG_MONET.ENVAR;

  const report = useEffectEvent((decision: boolean) => onRenderNew?.(decision));

  useEffect(() => {
    if (isAlwaysNew) {
      report(true);
      return undefined;
    }
    let isCurrent = true;
    async function decide() {
      const decision = await isOpen({ envar, envarKey, whitelistType }, user);
      if (!isCurrent) return;
      setIsNew(decision);
      report(decision);
    }
    // The old view stays when the switch can't be read.
    decide().catch(noop);
    return () => {
      isCurrent = false;
      setIsNew(false);
    };
  }, [isAlwaysNew, envar, envarKey, whitelistType, user]);

  return (isAlwaysNew || isNew ? renderNewView : renderOldView)?.() ?? null;
}
