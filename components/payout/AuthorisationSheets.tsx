/*
 * Puts the sheets of the authorisation flow side by side and lets the one value `sheet` choose
 * which is visible. Wording and rules come from the host, handlers from `sheets`, and what the
 * seller has entered from the store in `steps.state`. A sheet never hides itself here: its buttons
 * call handlers, and it goes when `sheet` changes.
 */
import { useViewStore } from '../../core/state/viewStore';
import { useCountdown } from '../../foundation/useCountdown';
import { NoPassword } from '../auth/NoPassword';
import { LoaderComponent } from '../base/LoaderComponent';
import { AccountSheet } from './AccountSheet';
import { BottomSheetConfirmation } from './BottomSheetConfirmation';
import { BottomSheetOTP } from './BottomSheetOTP';
import { BottomSheetVerification } from './BottomSheetVerification';
import { isWithdrawal } from './sheetSteps';
import type { SheetsProps } from './types';

/** All sheets of a `useAuthorisation`. One of them shows at a time. */
export function AuthorisationSheets({ flow }: SheetsProps) {
  const { sheet, core, host } = flow;
  const { sheets, steps } = core;
  const { wording, rules } = host;
  // Takes one derived value and leaves the full state to the sheets that need it. It decides
  // whether the password is among the methods: it is removed unless this is a withdrawal.
  const isWithdrawing = useViewStore(steps.state, isWithdrawal);
  return (
    <>
      <AccountSheet flow={flow} />
      <NoPassword visible={sheet === 'noPassword'} onClose={sheets.onCloseBottomSheet} />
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

/** Renders again with each second of its countdown, and alone. */
function CodeSheet({ flow: { sheet, core } }: SheetsProps) {
  // Holds the countdown in a component of its own, so that a tick doesn't draw the other sheets
  // again.
  const { sheets, steps } = core;
  const state = useViewStore(steps.state);
  const isVisible = sheet === 'code';
  // While the sheet is hidden 0 stands in for the stored end, so the countdown follows
  // `countsUntil` only when the code can be entered.
  const timer = useCountdown(isVisible ? state.countsUntil : 0, sheets.onCountdownEnd);
  // Each way of verifying has its own entry, so after a switch the sheet shows the count of the
  // way now in use.
  const { count, isCounting } = state.codes[state.verificationType];
  // Closing the sheet and pressing back share one handler, so both leave the code step in the same
  // way.
  return (
    <BottomSheetOTP
      visible={isVisible}
      onClose={sheets.onPressBackVerification}
      type={state.verificationType}
      verificationValue={state.transformValue}
      isUnsent={state.isUnsent}
      inputValue={state.otpInput}
      onChangeOtpText={sheets.onChangeInputOTPText}
      timer={timer}
      counting={isCounting}
      counter={count}
      onPressRequestOtp={sheets.onReRequestOTP}
      isSending={state.isSending}
      isVerifying={state.isVerifying}
      errorMessage={state.verificationError}
      onPressChangeNumber={sheets.onPressChangeNumber}
      onPressBack={sheets.onPressBackVerification}
    />
  );
}
