import type { ComponentProps } from 'react';
import { Image, StyleSheet } from 'react-native';
import { IlustrationConnectionError } from '../../foundation/illustrations';
import { ModalSuccess } from './ModalSuccess';

type ModalWarningProps = Pick<
  ComponentProps<typeof ModalSuccess>,
  | 'opened'
  | 'setOpened'
  | 'title'
  | 'desc'
  | 'customRender'
  | 'btnText'
  | 'onPress'
  | 'showCancelBtn'
  | 'btnCancelText'
  | 'cancelBtnPress'
  | 'disabledButton'
> & {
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
