import { ButtonMain } from '../../../components/basic';
import type { Next } from './useResult';

type FormButtonsProps = {
  isBusy: boolean;
  /** The form lacks something. */
  isBlocked: boolean;
  onSave: (next: Next) => void;
  onPublish: () => void;
  /** Of a stored product: whether buyers see it. */
  isPublished?: boolean;
};

/** A new product can make way for another; a stored one can be put on sale, or taken off it. */
export function FormButtons(props: FormButtonsProps) {
  const { isBusy, isBlocked, onSave, isPublished } = props;
  return (
    <>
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
    </>
  );
}
