/*
 * Shows one document step, with a photo, a number and the buttons to go back or on. A new photo is
 * stored first and then read by text recognition, and a number found in it goes to the same
 * handler as typing. The caller supplies the finder, the validation and what follows, so the step
 * itself knows no kind of document. A guard makes sure that only the latest reading counts.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { BadgeAlert } from '../../../components/badges/BadgeAlert';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { FormMain } from '../../../components/fields/FormMain';
import { InputImageMain } from '../../../components/media/InputImageMain';
import { StepPage } from '../../../components/stepper/StepPage';
import { loadGuard } from '../../../core/state/loadGuard';
import type { InputProps } from '../../../foundation/form/formInputs';
import type { FormField } from '../../../foundation/form/formState';
import { makeStyles } from '../../../foundation/theme';
import type { MediaAsset } from '../../../platform/files/media';
import { textRecognition } from '../../../platform/files/textRecognition';
import type { FindNumber } from './findNumber';

/**
 * A field's state together with the handlers that its input needs.
 */
type Bound<Value> = FormField<Value> & InputProps<Value>;

type DocumentStepProps = {
  title: string;
  hint: string;
  photo: Bound<MediaAsset[] | null>;
  number: Bound<string>;
  find: FindNumber;
  /** Shows what is missing or wrong, and returns whether anything is. */
  validate: () => boolean;
  isBusy?: boolean;
  onDone: () => void;
  prev: () => void;
};

/** A document's photo and its number, which the phone reads off the photo. */
export function DocumentStep(props: DocumentStepProps) {
  const { photo, validate } = props;
  const styles = useStyles();
  const { isReading, read } = usePhotoReader(props.find, props.number.onChangeText);
  // The photo is stored before it is read, so it is kept even where no number is found.
  const changePhoto = (next: MediaAsset[] | null) => {
    photo.onImageChange(next);
    read(next);
  };
  // A true result from validate leads on. A false one reads the current photo again, which may
  // still fill in the number; without a photo that reading ends at once.
  const submit = () => (validate() ? props.onDone() : read(photo.value));
  // The number is shown in two inputs with the same value and handlers. The ref is taken out so
  // that it points to the one on the page and not to the one in the photo viewer.
  const { ref, ...number } = props.number;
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
        onImageChange={changePhoto}
        renderFooterImageViewing={() => (
          // The number can be typed while it is read off the large photo.
          <View style={styles.panel}>
            <FormMain {...number} />
          </View>
        )}
      />
      <FormMain {...number} ref={ref} hasSymbol />
    </StepPage>
  );
}

function usePhotoReader(find: FindNumber, onFound: (number: string) => void) {
  // Passing the function itself makes React call it once, so one guard lasts for all readings of
  // this step.
  const [guard] = useState(loadGuard);
  const [isReading, setReading] = useState(false);

  async function read(photo: MediaAsset[] | null) {
    // The number of a photo that is taken away meanwhile would be the wrong one.
    const isLatest = guard.begin();
    // Begun before this check, so taking the photo away also outdates a reading that still runs.
    // No uri means nothing to read, and the loading state ends.
    const uri = photo?.[0]?.uri;
    setReading(Boolean(uri));
    if (!uri) return;
    // Where reading fails, the seller types the number.
    const blocks = await textRecognition.recognize(uri).catch(() => []);
    // An outdated reading leaves isReading alone, since it now belongs to the newer one.
    if (!isLatest()) return;
    setReading(false);
    // Without a match the field keeps what it has; a match goes in as if typed.
    const number = find(blocks);
    if (number) onFound(number);
  }

  return { isReading, read: (photo: MediaAsset[] | null) => void read(photo) };
}

const useStyles = makeStyles((c) => ({
  hint: { marginHorizontal: 0, marginBottom: 0 },
  panel: { padding: 16, backgroundColor: c.container },
}));
