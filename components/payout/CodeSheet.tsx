import { useViewStore } from '../../core/state/viewStore';
import { useCountdown } from '../../foundation/useCountdown';
import { BottomSheetOTP } from './BottomSheetOTP';
import type { SheetsProps } from './types';

/** Renders again with each second of its countdown, and alone. */
export function CodeSheet({ flow: { sheet, core, host } }: SheetsProps) {
  const { sheets, steps } = core;
  const state = useViewStore(steps.state);
  // This component is rendered for other sheets too, and then passes `visible` as false.
  const isVisible = sheet === 'code';
  // The deadline is handed over only while this sheet is the current one; otherwise the countdown
  // gets 0.
  const timer = useCountdown(isVisible ? state.countsUntil : 0, sheets.onCountdownEnd);
  // WhatsApp and e-mail keep separate counts, so what is shown follows the chosen channel: after a
  // second WA code the sheet says 2/3 for WA and still 1/3 for EMAIL.
  const { count, isCounting } = state.codes[state.verificationType];
  return (
    <BottomSheetOTP
      visible={isVisible}
      onClose={sheets.onPressBackVerification}
      type={state.verificationType}
      verificationValue={state.transformValue}
      inputValue={state.otpInput}
      onChangeOtpText={sheets.onChangeInputOTPText}
      timer={timer}
      counting={isCounting}
      counter={count}
      limitAfterCountdown={host.rules.limitAfterCountdown}
      onPressRequestOtp={sheets.onReRequestOTP}
      isResending={state.isResending}
      isVerifying={state.isVerifying}
      errorMessage={state.verificationError}
      onPressChangeNumber={sheets.onPressChangeNumber}
      onPressBack={sheets.onPressBackVerification}
    />
  );
}
