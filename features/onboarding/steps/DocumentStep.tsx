import { View } from 'react-native';
import { BadgeAlert, ButtonMain } from '../../../components/basic';
import { FormMain, InputImageMain } from '../../../components/form';
import { isSubmitDisabled, type FormField } from '../../../foundation/form/formState';
import { makeStyles } from '../../../foundation/theme';
import type { MediaAsset } from '../../../platform/media';
import { StepPage } from './StepPage';
import type { FindNumber } from './findNumber';
import { usePhotoReader } from './usePhotoReader';

type DocumentStepProps = {
  title: string;
  hint: string;
  photo: FormField<MediaAsset[] | null>;
  photoPlaceholder: string;
  onPhotoChange: (photo: MediaAsset[] | null) => void;
  number: FormField<string>;
  numberPlaceholder: string;
  onNumberChange: (number: string) => void;
  /** Finds the number on the photo. */
  find: FindNumber;
  /** Shows what is missing or wrong. */
  revalidate: () => void;
  isBusy?: boolean;
  onDone: () => void;
  prev: () => void;
};

/** A document's photo and its number, which the phone reads off the photo. */
export function DocumentStep(props: DocumentStepProps) {
  const { photo, number, onNumberChange } = props;
  const styles = useStyles();
  const { isReading, read } = usePhotoReader(props.find, onNumberChange);
  const changePhoto = (next: MediaAsset[] | null) => {
    props.onPhotoChange(next);
    read(next);
  };
  const submit = () => {
    if (!isSubmitDisabled({ photo, number })) return props.onDone();
    props.revalidate();
    return read(photo.value);
  };
  const field = { ...number, placeholder: props.numberPlaceholder, onChangeText: onNumberChange };
  return (
    <StepPage
      title={props.title}
      buttons={
        <>
          <ButtonMain inverse title="Kembali" onPress={props.prev} />
          <ButtonMain title="Selanjutnya" isLoad={props.isBusy} onPress={submit} />
        </>
      }
    >
      <BadgeAlert description={props.hint} customContainerStyle={styles.hint} />
      <InputImageMain
        {...photo}
        hasSymbol
        quality={1}
        isLoading={isReading}
        placeholder={props.photoPlaceholder}
        onImageChange={changePhoto}
        renderFooterImageViewing={() => (
          // The number can be typed while it is read off the large photo.
          <View style={styles.panel}>
            <FormMain {...field} />
          </View>
        )}
      />
      <FormMain {...field} hasSymbol />
    </StepPage>
  );
}

const useStyles = makeStyles((c) => ({
  hint: { marginHorizontal: 0, marginBottom: 0 },
  panel: { padding: 16, backgroundColor: c.container },
}));
