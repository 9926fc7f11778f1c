import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native';
import { os } from '../../platform/app/os';

/** Keeps the focused field above the keyboard on iOS; Android does that on its own. */
export function Wrapper({ behavior = 'position', children, ...props }: KeyboardAvoidingViewProps) {
  if (os !== 'ios') return children;
  return (
    <KeyboardAvoidingView behavior={behavior} {...props}>
      {children}
    </KeyboardAvoidingView>
  );
}
