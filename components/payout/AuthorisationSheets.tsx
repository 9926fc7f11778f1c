import { useViewStore } from '../../core/state/viewStore';
import { LoaderComponent } from '../base/LoaderComponent';
import { AccountSheet } from './AccountSheet';
import { BottomSheetConfirmation } from './BottomSheetConfirmation';
import { BottomSheetVerification } from './BottomSheetVerification';
import { CodeSheet } from './CodeSheet';
import { isWithdrawal } from './sheetSteps';
import type { SheetsProps } from './types';

/** All sheets of a `useAuthorisation`. One of them shows at a time. */
export function AuthorisationSheets({ flow }: SheetsProps) {
  const { sheet, core, host } = flow;
  const { sheets, steps } = core;
  const { wording, rules } = host;
  const isWithdrawing = useViewStore(steps.state, isWithdrawal);
  return (
    <>
      <AccountSheet flow={flow} />
      <BottomSheetVerification
        visible={sheet === 'method'}
        onClose={sheets.onPressCloseVerification}
        removePassword={!isWithdrawing}
        onPressPassword={sheets.onPressPassword}
        onPressWhatsapp={sheets.onPressWhatsappVerification}
        onPressEmail={sheets.onPressEmailVerification}
        emailLabel={rules.emailLabel}
      />
      <CodeSheet flow={flow} />
      <BottomSheetConfirmation
        visible={sheet === 'leave'}
        title={wording.exitConfirmation}
        description={wording.exitConfirmationDesc}
        buttonLeftTitle={wording.back}
        onLeftPress={sheets.onPressBackConfirmation}
        buttonRightTitle={wording.imSure}
        onRightPress={sheets.onPressNavigate}
      />
      <LoaderComponent loading={sheet === 'busy'} />
    </>
  );
}
