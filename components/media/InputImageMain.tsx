import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { nav } from '../../core/navigation/navigation';
import { IconImage } from '../../foundation/icons';
import { deleteArray } from '../../foundation/lists';
import { makeStyles, useColors, useRoom } from '../../foundation/theme';
import type { MediaAsset, MediaType } from '../../platform/media';
import { Press } from '../base/Press';
import { ButtonMain } from '../buttons/ButtonMain';
import { Field, type FieldProps } from '../fields/Field';
import { MediaViewer } from './MediaViewer';
import { ModalMedia, type HeldMedia } from './ModalMedia';
import { Thumbnail } from './Thumbnail';

export type InputImageMainProps = Pick<FieldProps, 'ref'> & {
  value?: HeldMedia;
  /** Gets the new list, or null once nothing is left of it. */
  onImageChange?: (media: MediaAsset[] | null) => void;
  label?: string;
  hasSymbol?: boolean;
  required?: boolean;
  placeholder?: string;
  message?: string;
  isLoading?: boolean;
  /** "crop" leads every pick through the photo editor. */
  type?: string;
  selectionLimit?: number;
  isMultiple?: boolean;
  mediaType?: MediaType;
  quality?: number;
  /** Called when the full-screen viewer opens and closes, and false at first. */
  onImageViewing?: (isOpen: boolean) => void;
  renderFooterImageViewing?: () => ReactNode;
};

/** A field for photos, with a picker and a viewer of its own. The parent keeps the media. */
export function InputImageMain({ ref, ...props }: InputImageMainProps) {
  const { value, onImageChange, hasSymbol, required, message, isLoading = false } = props;
  const { placeholder = ' Upload media', selectionLimit = 1 } = props;
  const colors = useColors();
  const styles = useStyles();
  const { width } = useRoom();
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
  const border = [styles.border, Boolean(message) && styles.wrong];
  return (
    <Field
      ref={ref}
      label={props.label}
      tags={hasSymbol ? [required ? 'Wajib' : 'Optional'] : []}
      error={message}
    >
      <View>
        {media.length === 0 ? (
          <View style={styles.row}>
            <ButtonMain
              title={placeholder}
              iconLeft={<IconImage color={colors.textPlaceholder} />}
              onPress={() => setPicking(true)}
              customStylesBtn={border}
              customStylesTitle={styles.placeholder}
            />
          </View>
        ) : (
          <View style={[styles.box, border]}>
            <Press
              style={StyleSheet.absoluteFill}
              onPress={() => setViewing(true)}
              aria-label="Lihat media"
            />
            {media.map((asset, index) => (
              <Thumbnail
                key={`${index} ${asset.uri}`}
                asset={asset}
                side={(width - 70) / selectionLimit}
                onRemove={isLoading ? undefined : () => remove(index)}
              />
            ))}
          </View>
        )}
        {isLoading && (
          <View style={styles.veil}>
            <ActivityIndicator size="small" color={colors.container} />
          </View>
        )}
      </View>
      <ModalMedia
        visible={isPicking}
        value={value}
        isMultiple={props.isMultiple}
        mediaType={props.mediaType}
        quality={props.quality}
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

const useStyles = makeStyles((c) => ({
  row: { flexDirection: 'row' },
  border: {
    borderWidth: 1,
    borderRadius: 5,
    borderStyle: 'dashed',
    borderColor: c.borderDark,
    backgroundColor: 'transparent',
  },
  wrong: { borderColor: c.danger },
  placeholder: { color: c.textPlaceholder },
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    padding: 8,
  },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
}));
