/*
 * Shows a sheet with one text field, in which a template is written or changed. The text, the
 * error and the decision whether it may be saved come from the caller through the props, and each
 * change of the text goes back through handleOnChangeTemplate.
 */
import { Text } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { FormMain } from '../../../components/fields/FormMain';
import { Sheet } from '../../../components/sheets/Sheet';
import { makeStyles } from '../../../foundation/theme';

/**
 * Limits the field and ends the counter below it. The placeholder spells out the number itself and
 * has to be changed along with it.
 */
const LONGEST = 50;

type ModalTemplateChatProps = {
  visible: boolean;
  title: string;
  onClose: () => void;
  handleConfirmation: () => void;
  isLoading?: boolean;
  handleOnChangeTemplate: (text: string) => void;
  /**
   * Concerns "Simpan" alone. In the screen's tests four characters leave it disabled, while "abcd
   * " with its space counts as five and enables it.
   */
  isDisable: boolean;
  errorMessage?: string;
  inputTemplate: string;
};

/** Adds a template or changes one. */
export function ModalTemplateChat(props: ModalTemplateChatProps) {
  const { visible, title, onClose, isLoading = false, isDisable, inputTemplate } = props;
  const styles = useStyles();
  return (
    <Sheet
      visible={visible}
      title={title}
      onClose={onClose}
      footer={
        <>
          <ButtonMain inverse title="Kembali" disabled={isLoading} onPress={onClose} />
          <ButtonMain
            title="Simpan"
            disabled={isDisable}
            isLoad={isLoading}
            onPress={props.handleConfirmation}
          />
        </>
      }
    >
      <FormMain
        textarea
        nol={5}
        maxLength={LONGEST}
        editable={!isLoading}
        placeholder="Tulis template chat dengan maksimal 50 karakter"
        value={inputTemplate}
        onChangeText={props.handleOnChangeTemplate}
        helper={props.errorMessage}
      />
      <Text style={styles.count}>{`${inputTemplate.length}/${LONGEST}`}</Text>
    </Sheet>
  );
}

const useStyles = makeStyles((c, text) => ({
  count: { ...text.regular12, marginTop: 4, textAlign: 'right', color: c.textAshen },
}));
