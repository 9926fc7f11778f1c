import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useNav } from '../../core/navigation/navigation';
import { useViewStore } from '../../core/state/viewStore';
import { createAuthorisation } from './authorisation';
import type { Authorisation, AuthorisationHost, AuthorisationSheet } from './types';

/**
 * Adding or changing the bank account, and withdrawing, for one screen:
 *
 *     const flow = useAuthorisation<'success'>({
 *       rules: RULES.bank,
 *       wording: UI_WORDING,
 *       requests: AUTHORISATION_REQUESTS,
 *       banks, contact,
 *       onSaved: () => flow.show('success'),
 *       onSaveFailed: ({ message }) => showSnackbar({ text: message }),
 *     });
 *     <ButtonMain title="Tambahkan Rekening" onPress={() => flow.openAccount()} />
 *     <AuthorisationSheets flow={flow} />
 *     <BottomSheetAddBankAccount visible={flow.sheet === 'success'} ... />
 */
export function useAuthorisation<Own extends string = never>(
  host: AuthorisationHost,
): Authorisation<Own> {
  const nav = useNav();
  const isFocused = useIsFocused();
  const [core] = useState(() => createAuthorisation(() => nav.navigate('editProfile')));
  const sheet = useViewStore(core.steps.state, (state) => state.sheet);

  useEffect(() => core.steps.setHost(host));
  // A push message may open another screen over the sheets: what they have begun ends there.
  useEffect(() => (isFocused ? core.close : undefined), [core, isFocused]);

  return {
    ...core,
    isGoingTo: core.steps.isGoingTo,
    sheet: sheet as AuthorisationSheet | Own | undefined,
    core,
    host,
  };
}
