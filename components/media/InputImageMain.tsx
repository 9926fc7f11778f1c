import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { nav } from '../../core/navigation/navigation';
import { deleteArray } from '../../foundation/lists';
import type { MediaAsset } from '../../platform/files/media';
import { Field, type FieldProps } from '../fields/Field';
import { MediaBox } from './MediaBox';
import { MediaViewer } from './MediaViewer';
import { ModalMedia, type ModalMediaProps } from './ModalMedia';

export type InputImageMainProps = Pick<FieldProps, 'ref' | 'label'> &
  Pick<ModalMediaProps, 'value' | 'selectionLimit' | 'isMultiple' | 'mediaType' | 'quality'> & {
    /** Gets the new list, or null once nothing is left of it. */
    onImageChange?: (media: MediaAsset[] | null) => void;
    hasSymbol?: boolean;
    required?: boolean;
    placeholder?: string;
    message?: string;
    isLoading?: boolean;
    /** "crop" leads every pick through the photo editor. */
    type?: string;
    /** Called when the full-screen viewer opens and closes, and false at first. */
    onImageViewing?: (isOpen: boolean) => void;
    renderFooterImageViewing?: () => ReactNode;
  };

/** A field for photos, with a picker and a viewer of its own. The parent keeps the media. */
export function InputImageMain({ ref, ...props }: InputImageMainProps) {
  const { value, onImageChange, hasSymbol, required, message, isLoading = false } = props;
  const { placeholder = ' Upload media', selectionLimit = 1 } = props;
  const [isPicking, setPicking] = useState(false);
  const [isViewing, setViewing] = useState(false);
  const reportViewing = useEffectEvent((isOpen: boolean) => props.onImageViewing?.(isOpen));
  useEffect(() => {
    // In braces: what the parent's callback returns is no cleanup of the effect.
    reportViewing(isViewing);
  }, [isViewing]);

  const media = value || [];
  const remove = (index: number) => {
    const left = deleteArray(media, index);
    onImageChange?.(left.length > 0 ? left : null);
  };
  const take = (picked: MediaAsset[]) => {
    setPicking(false);
    if (props.type !== 'crop') return onImageChange?.(picked);
    const [data] = picked;
    const callback = (edited: MediaAsset) => onImageChange?.([edited]);
    return data && nav.navigate('image-editor', { data, callback });
  };
  return (
    <Field
      ref={ref}
      label={props.label}
      tags={hasSymbol ? [required ? 'Wajib' : 'Optional'] : []}
      error={message}
    >
      <MediaBox
        media={media}
        placeholder={placeholder}
        selectionLimit={selectionLimit}
        isWrong={Boolean(message)}
        isLoading={isLoading}
        onPick={() => setPicking(true)}
        onView={() => setViewing(true)}
        onRemove={remove}
      />
      <ModalMedia
        {...props}
        visible={isPicking}
        selectionLimit={selectionLimit}
        onBackdropPress={() => setPicking(false)}
        onImageChange={take}
      />
      <MediaViewer
        visible={isViewing}
        media={media}
        onClose={() => setViewing(false)}
        renderFooter={props.renderFooterImageViewing}
      />
    </Field>
  );
}
