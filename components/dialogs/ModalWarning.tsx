import type { ComponentProps } from 'react';
import { Image, StyleSheet } from 'react-native';
import { IlustrationConnectionError } from '../../foundation/illustrations';
import { ModalSuccess } from './ModalSuccess';

type ModalWarningProps = Omit<ComponentProps<typeof ModalSuccess>, 'illustration'> & {
  /** "register" leaves out the picture. */
  from?: string;
};

/** The card of `ModalSuccess`, for what has gone wrong. */
export function ModalWarning({ from, ...props }: ModalWarningProps) {
  const picture = (
    <Image source={IlustrationConnectionError} style={styles.picture} resizeMode="contain" />
  );
  return (
    <ModalSuccess
      {...props}
      from="register"
      illustration={from === 'register' ? undefined : picture}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: 200, height: 150 } });
