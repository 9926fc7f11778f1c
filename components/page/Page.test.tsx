/*
 * Checks how much room a list keeps at its lower end inside a `Page`, with and without a footer,
 * under fixed insets.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { AppList } from '../list/AppList';
import { Page } from './Page';

const INSETS = { top: 40, right: 0, bottom: 30, left: 0 };

// Without a footer the bottom inset of 30 is added to 16 of plain room, which gives 46; with one
// the page passes on 0, which leaves 16.
test.each([
  ['a list reaches below the phone’s bar and ends above it', undefined, 46],
  ['a footer takes that room', <Text key="footer">Simpan</Text>, 16],
])('%s', async (_, footer, paddingBottom) => {
  await render(
    <SafeAreaInsetsContext value={INSETS}>
      <Page scrolls={false} footer={footer}>
        <AppList testID="list" data={['a']} renderItem={({ item }) => <Text>{item}</Text>} />
      </Page>
    </SafeAreaInsetsContext>,
  );
  const { contentContainerStyle } = screen.getByTestId('list').props;
  expect(StyleSheet.flatten(contentContainerStyle)).toMatchObject({ paddingBottom });
});
