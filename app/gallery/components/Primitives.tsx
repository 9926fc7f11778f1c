/*
 * Shows the basic building blocks, group by group: text styles, folding text, a countdown, a gap,
 * buttons, images and a loader. Most are static samples whose look is chosen by boolean props. Two
 * parts depend on time: the countdown runs to a moment fixed at mount, and a button shows the
 * loader until a timer hides it again.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Countdown } from '../../../components/base/Countdown';
import { FoldingText } from '../../../components/base/FoldingText';
import { LoaderComponent } from '../../../components/base/LoaderComponent';
import { Button, Gap, SafeImage, Text } from '../../../components/primitive';
import { ImageAvatarSeller } from '../../../foundation/images';
import { Group } from '../Group';

const PICTURE = { width: 80, height: 80 };

/**
 * The trailing space keeps the eight repeats apart. The group below sets this long text beside a
 * single short sentence, so FoldingText is seen with both lengths.
 */
const LONG = 'Beras pulen dari sawah sendiri, dipanen dua kali setahun. '.repeat(8);

export function Primitives() {
  // The initializer function runs only on the first render, so the target stays put when the
  // loader state causes another render. Computing it in the body would push it forward each time.
  // 86,400,000 ms is 24 x 60 x 60 x 1000, exactly one day.
  const [tomorrow] = useState(() => Date.now() + 86_400_000);
  const [isLoading, setLoading] = useState(false);
  const load = () => {
    setLoading(true);
    // 1500 ms is the 1.5 seconds promised by the button's label; the two should change together.
    setTimeout(() => setLoading(false), 1500);
  };
  return (
    <>
      <Group title="Text">
        <Text h1>h1 Pesanan baru</Text>
        <Text h2>h2 Pesanan baru</Text>
        <Text h3>h3 Pesanan baru</Text>
        <Text h4 secondary>
          h4 secondary
        </Text>
        <Text h5 bold red>
          h5 bold red
        </Text>
        <View style={{ flexDirection: 'row', gap: 8 }}>
          <Text withBadge success>
            Selesai
          </Text>
          <Text withBadge warning>
            Menunggu
          </Text>
          <Text withBadgeFullRadius error>
            Ditolak
          </Text>
          <Text withBadgeFullRadius>Draf</Text>
        </View>
      </Group>
      <Group title="FoldingText, Countdown">
        <FoldingText more="Selengkapnya" less="Lebih sedikit">
          {LONG}
        </FoldingText>
        <FoldingText more="Selengkapnya" less="Lebih sedikit">
          Beras pulen dari sawah sendiri.
        </FoldingText>
        <Countdown to={tomorrow} />
      </Group>
      <Group title="Gap">
        <Gap lineBottom={1} borderColor="#DEE3ED" />
      </Group>
      <Group title="Button">
        <Button text="Biasa" />
        <Button text="Secondary" secondary />
        <Button text="Grey" grey />
        <Button text="White dashed" whiteDashed withIcons />
        <Button text="Disabled" disabled />
        <Button text="Memuat" isLoading />
      </Group>
      <Group title="SafeImage">
        <View style={{ flexDirection: 'row', gap: 8 }}>
          <SafeImage source={ImageAvatarSeller} style={PICTURE} />
          <SafeImage source={{ uri: '/tidak-ada.png' }} style={PICTURE} />
        </View>
      </Group>
      <Group title="LoaderComponent">
        <Button text="Tampilkan 1,5 detik" onPress={load} />
        <LoaderComponent loading={isLoading} />
      </Group>
    </>
  );
}
