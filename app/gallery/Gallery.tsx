import { createElement, useState } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';
import { centred, fonts, lineBelow, makeStyles } from '../../foundation/theme';
import { sections } from './sections';

/** The development build's page of everything that screens are made of. */
export function Gallery() {
  const styles = useStyles();
  const [chosen, setChosen] = useState(0);
  const section = sections[chosen];
  return (
    <View style={styles.page}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        accessibilityRole="tablist"
        style={styles.tabs}
        contentContainerStyle={styles.row}
      >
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
      </ScrollView>
      <ScrollView key={chosen} contentContainerStyle={styles.section}>
        {section ? createElement(section.load()) : null}
      </ScrollView>
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  page: { flex: 1, backgroundColor: c.container },
  tabs: { ...lineBelow(c), flexGrow: 0, flexShrink: 0 },
  row: { flexGrow: 1 },
  tab: {
    ...centred,
    flexGrow: 1,
    minHeight: 48,
    paddingHorizontal: 12,
    borderBottomWidth: 2,
    borderColor: c.container,
  },
  tabChosen: { borderColor: c.secondary },
  title: { ...fonts.smMediumU, color: c.textInactive },
  titleChosen: { color: c.secondary },
  section: { padding: 16, paddingBottom: 64 },
}));
