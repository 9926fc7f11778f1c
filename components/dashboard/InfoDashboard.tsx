/*
 * Loads the marketplace's notices and lays them out as a row that scrolls sideways. A hook owns
 * the list and the failure flag, and the component passes both on to the wrapper that holds the
 * room open until an answer comes. Loads start at mounting, at a refresh, on news, and on a return
 * to the screen as long as no list has arrived.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useOnNews, useOnReturn } from '../../core/navigation/useOnFocus';
import { lacksSuccess } from '../../core/state/refusals';
import { ask } from '../../core/state/send';
import { makeStyles } from '../../foundation/theme';
import type { DashboardInfo } from '../../services/types/dashboard';
import { USER } from '../../services/user';
import { CardInfo } from './CardInfo';
import { KeptRoom } from './KeptRoom';

/** Of a notice of two lines with a link. */
const USUAL_HEIGHT = 136;

/** The marketplace's notices side by side. Without any it takes no room. */
export function InfoDashboard({ refreshing = false }: { refreshing?: boolean }) {
  const styles = useStyles();
  // `infos` stays undefined until a load succeeds. An empty list is an answer too: it counts as
  // known and renders nothing. If the first load fails, the reserved room is given up.
  const { infos, hasFailed } = useInfos(refreshing);
  return (
    <KeptRoom name="notices" usual={USUAL_HEIGHT} isComing={!hasFailed} isKnown={Boolean(infos)}>
      {infos && infos.length > 0 && (
        <View style={styles.box}>
          <Text role="heading" style={styles.title}>
            Info Penting
          </Text>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.cards}
          >
            {infos.map(({ desc, url }, index) => (
              <CardInfo key={index} description={desc} url={url} />
            ))}
          </ScrollView>
        </View>
      )}
    </KeptRoom>
  );
}

/** Loads the notices at first and at each refresh. A failed load keeps those that show. */
function useInfos(refreshing: boolean) {
  const [infos, setInfos] = useState<DashboardInfo[]>();
  const [hasFailed, setFailed] = useState(false);
  const wasAsked = useRef(false);
  const load = async () => {
    const outcome = await ask(() => USER.getInfoDashboard(), lacksSuccess);
    setFailed(!outcome.ok);
    if (!outcome.ok) return;
    const { data } = outcome.reply;
    // The reply's order is turned round, so [a, b, c] shows as c, b, a. `reverse` works in place,
    // hence the copy, which leaves the reply's own array as it was. Anything but an array counts
    // as no notices.
    const newestFirst = Array.isArray(data) ? [...data] : [];
    newestFirst.reverse();
    setInfos(newestFirst);
  };
  const begin = useEffectEvent(load);
  useEffect(() => {
    // The first run loads whatever `refreshing` says. After that only its change to true does; the
    // change back to false ends here, or each refresh would load twice.
    if (wasAsked.current && !refreshing) return;
    wasAsked.current = true;
    void begin();
  }, [refreshing]);
  useOnNews(() => void load());
  useOnReturn(() => {
    if (!infos) void load();
  });
  return { infos, hasFailed };
}

const useStyles = makeStyles((_, text) => ({
  box: { gap: 8, marginBottom: 16 },
  title: { ...text.bold14, marginHorizontal: 16 },
  cards: { gap: 12, paddingHorizontal: 16 },
}));
