/*
 * A search box that suggests places while the seller types and reports the id of the chosen one to
 * its parent. Typing changes `text` and `typed` together; after a pause the typed name is searched
 * and the answer fills the list below the box. Choosing changes the two separately, so that the
 * box can show a name that is not searched.
 */
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { Press } from '../../components/base/Press';
import { SearchBox } from '../../components/search/SearchBox';
import { useDelayedReport } from '../../components/search/useDelayedReport';
import { loadGuard } from '../../core/state/loadGuard';
import { makeStyles, outlined } from '../../foundation/theme';
import { places } from '../../platform/maps/places';

type Suggestion = { id: string; text: string };

/** Finds places by name. A failed search leaves what was found before. */
export function PlaceSearch({ onChoose }: { onChoose: (id: string) => void }) {
  const styles = useStyles();
  const [text, setText] = useState('');
  const [typed, setTyped] = useState('');
  const [found, setFound] = useState<Suggestion[]>([]);
  // One guard for the life of the component; a new one on each render would not know of earlier
  // searches.
  const [searches] = useState(loadGuard);

  async function search(name: string) {
    const isLatest = searches.begin();
    // Only the check is trimmed: spaces alone clear the list, while a real name is sent as typed.
    const next = name.trim() ? await places.suggest(name).catch(() => undefined) : [];
    // Both conditions are needed: the first drops the answer of an older search, the second keeps
    // the list when the newest one failed.
    if (isLatest() && next) setFound(next);
  }
  useDelayedReport(typed, 350, (name) => void search(name));

  const change = (next: string) => {
    setText(next);
    setTyped(next);
  };
  const choose = ({ id, text: name }: Suggestion) => {
    setText(name);
    // The chosen name is no new search.
    setTyped('');
    setFound([]);
    onChoose(id);
  };
  return (
    <View style={styles.place}>
      <SearchBox bordered placeholder="Contoh : Bandung" value={text} onChangeText={change} />
      {found.length > 0 && (
        <ScrollView style={styles.list} keyboardShouldPersistTaps="handled">
          {found.map((place) => (
            <Press key={place.id} style={styles.row} onPress={() => choose(place)}>
              <Text style={styles.name}>{place.text}</Text>
            </Press>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  place: { position: 'absolute', top: 16, left: 16, right: 16 },
  list: {
    ...outlined(c),
    maxHeight: 240,
    marginTop: 4,
    borderRadius: 5,
    backgroundColor: c.container,
  },
  row: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 12, paddingVertical: 8 },
  name: text.regular14,
}));
