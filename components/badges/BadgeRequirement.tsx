/*
 * Shows one of two tags, chosen by a single exact comparison.
 */
import { Text } from 'react-native';
import { makeStyles, tag } from '../../foundation/theme';

/** The tag beside a field's label. */
export function BadgeRequirement({ type = 'REQUIRE' }: { type?: string }) {
  const styles = useStyles();
  // Anything else counts as optional, even "require" in small letters. A missing `type` takes the
  // default and so reads "Wajib".
  const isRequired = type === 'REQUIRE';
  return (
    <Text style={[styles.tag, isRequired && styles.required]}>
      {isRequired ? 'Wajib' : 'Optional'}
    </Text>
  );
}

const useStyles = makeStyles((c, text) => ({
  tag: {
    ...text.semiBold10,
    ...tag,
    alignSelf: 'flex-start',
    backgroundColor: c.containerInactive,
    color: c.textInactive,
  },
  required: { backgroundColor: c.errorAccent, color: c.textError },
}));
