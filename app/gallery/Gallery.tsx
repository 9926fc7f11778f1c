/*
 * Shows a tab bar above a scrolling page with the parts of the chosen section. Both read the same
 * index, which a press on a tab replaces.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { TabBar } from '../../components/tabs/TabBar';
import { makeStyles } from '../../foundation/theme';
import { sections } from './sections';

/** The development build's page of everything that screens are made of. */
export function Gallery() {
  // The ScrollView is keyed by the index, so another tab mounts a fresh one that starts at the
  // top.
  const styles = useStyles();
  const [chosen, setChosen] = useState(0);
  return (
    <View style={styles.page}>
      <TabBar tabs={sections} index={chosen} onPress={setChosen} />
      <ScrollView key={chosen} contentContainerStyle={styles.section}>
        {sections[chosen]?.parts().map((Part, index) => (
          <Part key={index} />
        ))}
      </ScrollView>
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  page: { flex: 1, backgroundColor: c.container },
  section: { padding: 16, paddingBottom: 64 },
}));
