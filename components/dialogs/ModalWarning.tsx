import type { ComponentProps } from 'react';
import { IlustrationConnectionError } from '../../foundation/illustrations';
import { Illustration } from '../base/Illustration';
import { ModalSuccess } from './ModalSuccess';

type ModalWarningProps = Omit<ComponentProps<typeof ModalSuccess>, 'illustration'> & {
  /** "register" leaves out the picture. */
  from?: string;
};

/** The card of `ModalSuccess`, for what has gone wrong. */
export function ModalWarning({ from, ...props }: ModalWarningProps) {
  const picture = <Illustration source={IlustrationConnectionError} width={200} height={150} />;
  return (
    <ModalSuccess
      {...props}
      from="register"
      illustration={from === 'register' ? undefined : picture}
    />
  );
}
