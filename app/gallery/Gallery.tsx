import { createElement, useState } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';
import { fonts, makeStyles } from '../../foundation/theme';
import { sections } from './sections';

/** The development build's page of everything that screens are made of. */
export function Gallery() {
  const styles = useStyles();
  const [chosen, setChosen] = useState(0);
  const section = sections[chosen];
  return (
    <View style={styles.page}>
      <View style={styles.tabs} accessibilityRole="tablist">
        {sections.map(({ title }, index) => (
          <Pressable
            key={title}
            accessibilityRole="tab"
            accessibilityState={{ selected: index === chosen }}
            onPress={() => setChosen(index)}
            style={[styles.tab, index === chosen && styles.tabChosen]}
          >
            <Text style={[styles.title, index === chosen && styles.titleChosen]}>{title}</Text>
          </Pressable>
        ))}
      </View>
      <ScrollView key={chosen} contentContainerStyle={styles.section}>
        {section ? createElement(section.load()) : null}
      </ScrollView>
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  page: { flex: 1, backgroundColor: c.container },
  tabs: { flexDirection: 'row', borderBottomWidth: 1, borderColor: c.border },
  tab: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: c.container,
  },
  tabChosen: { borderColor: c.secondary },
  title: { ...fonts.MMediumU, color: c.textInactive },
  titleChosen: { color: c.secondary },
  section: { padding: 16, paddingBottom: 64 },
}));
