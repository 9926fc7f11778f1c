/*
 * Lists three entries that lead to the company's profile, its shareholders and its staff. It loads
 * and saves nothing itself: a press hands a route key to the navigation, and the screen behind
 * that key does the rest.
 */
import { MenuList } from '../../components/list/MenuList';
import { Page } from '../../components/page/Page';
import { useNav } from '../../core/navigation/navigation';
import { IconBuilding, IconPeople, IconPersonalCard } from '../../foundation/icons';

/** The way to the company's profile and its registers. */
export function CompanySetting() {
  const nav = useNav();
  return (
    <Page title="Pengaturan Perusahaan" contentStyle={{ padding: 0 }}>
      <MenuList
        entries={[
          {
            title: 'Profil Perusahaan',
            description: 'Atur informasi profil perusahaan.',
            Icon: IconBuilding,
            // The key picks the screen, so a title can be reworded without touching the way there.
            onPress: () => nav.navigate('companyProfile'),
          },
          {
            title: 'Pemegang Saham',
            description: 'Atur pemegang saham perusahaan.',
            Icon: IconPeople,
            onPress: () => nav.navigate('companyShareHolder'),
          },
          {
            title: 'SDM ',
            description: 'Atur SDM perusahaan.',
            Icon: IconPersonalCard,
            onPress: () => nav.navigate('companySdm'),
          },
        ]}
      />
    </Page>
  );
}
