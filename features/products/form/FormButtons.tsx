import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { FormFoot } from '../../../components/page/FormFoot';
import type { Next } from './useResult';

type FormButtonsProps = {
  isBusy: boolean;
  /** What the form lacks first. */
  missing: string | undefined;
  showMissing: () => void;
  onSave: (next: Next) => void;
  onPublish: () => void;
  /** Of a stored product: whether buyers see it. */
  isPublished?: boolean;
};

/** A new product can make way for another; a stored one can be put on sale, or taken off it. */
export function FormButtons(props: FormButtonsProps) {
  const { isBusy, missing, showMissing, onSave, isPublished } = props;
  const isBlocked = missing !== undefined;
  return (
    <FormFoot missing={missing} showMissing={showMissing}>
      {isPublished === undefined ? (
        <ButtonMain
          inverse
          title="Simpan & Tambah Baru"
          disabled={isBlocked}
          isLoad={isBusy}
          onPress={() => onSave('another')}
        />
      ) : (
        <ButtonMain
          inverse
          title={isPublished ? 'Unpublish' : 'Publish'}
          isLoad={isBusy}
          onPress={props.onPublish}
        />
      )}
      <ButtonMain
        title="Simpan"
        disabled={isBlocked}
        isLoad={isBusy}
        onPress={() => onSave('list')}
      />
    </FormFoot>
  );
}
