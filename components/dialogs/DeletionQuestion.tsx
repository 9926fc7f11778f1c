import type { ComponentProps } from 'react';
import { ImageTrash } from '../../foundation/images/bitmaps';
import { Illustration } from '../base/Illustration';
import { ModalSuccess } from './ModalSuccess';

/** Asks before something is deleted: "Tidak" and a gesture call `setOpened`, "Yakin" `onPress`. */
export const DeletionQuestion = (props: ComponentProps<typeof ModalSuccess>) => (
  <ModalSuccess
    from="register"
    illustration={<Illustration source={ImageTrash} width={106} height={105} />}
    showCancelBtn
    btnCancelText="Tidak"
    btnText="Yakin"
    {...props}
  />
);
