/*
 * Draws one partner's service as a card: title, picture, description, benefits and a button. It
 * keeps no state and opens nothing itself; the press goes to the parent, which knows the address.
 */
import { Image, Text, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { IconCheckCircleBlue } from '../../../foundation/icons';
import { UnionIlustration } from '../../../foundation/illustrations';
import { makeStyles } from '../../../foundation/theme';
import type { Service } from '../partners';

/** What a partner offers. */
export function ServiceCard({ service, onPress }: { service: Service; onPress: () => void }) {
  // The wave comes first in the body so that the picture and texts are drawn over it. Being
  // positioned absolutely, it takes up no height and adds no gap.
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.title}>
        {service.title}
      </Text>
      <View style={styles.body}>
        <Image source={UnionIlustration} style={styles.wave} resizeMode="stretch" />
        <Image source={service.picture} style={styles.picture} resizeMode="contain" />
        <View style={styles.bar} />
        <Text style={styles.text}>{service.description}</Text>
        {service.benefits.map((benefit) => (
          <View key={benefit} style={styles.benefit}>
            <IconCheckCircleBlue width={20} height={20} />
            <Text style={[styles.text, styles.fill]}>{benefit}</Text>
          </View>
        ))}
        <View style={styles.button}>
          <ButtonMain title={service.button} onPress={onPress} />
        </View>
      </View>
    </View>
  );
}

/**
 * The hidden overflow cuts the title's square corners to the card's radius. The body's minimum
 * height leaves spare room in a short card, and the button's automatic top margin takes that room,
 * keeping the button at the bottom. Its side padding of 20% each leaves 60% for the button: 180 of
 * a width of 300.
 */
const useStyles = makeStyles((c, text) => ({
  card: {
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: c.container,
    boxShadow: '0 2px 8px #0E245726',
  },
  title: {
    ...text.bold16,
    padding: 12,
    textAlign: 'center',
    color: c.textSecondary,
    backgroundColor: c.secondary,
    backgroundImage: `linear-gradient(25deg, ${c.secondary}, ${c.steelBlue})`,
  },
  body: {
    gap: 12,
    minHeight: 425,
    padding: 16,
    backgroundImage: `linear-gradient(${c.containerMilky}, ${c.container})`,
  },
  wave: { position: 'absolute', top: 0, right: 0, left: 0, width: '100%', height: 160 },
  picture: { alignSelf: 'center', width: 131, height: 101 },
  bar: {
    alignSelf: 'center',
    width: '20%',
    height: 4,
    borderRadius: 2,
    backgroundColor: c.secondary,
  },
  text: { ...text.regular14, lineHeight: 21 },
  fill: { flex: 1 },
  benefit: { flexDirection: 'row', gap: 8 },
  button: { flexDirection: 'row', marginTop: 'auto', paddingTop: 4, paddingHorizontal: '20%' },
}));
