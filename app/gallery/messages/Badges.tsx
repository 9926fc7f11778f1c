/*
 * Shows the badge components with sample texts, grouped by kind. There is no state: each badge is
 * drawn from fixed props, and the alert types and star sizes are produced by mapping over lists.
 * Badges that take a navigation prop receive the shared nav object.
 */
import { View } from 'react-native';
import { BadgeInfoPerusahaan } from '../../../components/badges/BadgeInfoPerusahaan';
import type { BadgeAlertType } from '../../../components/badges/badgeAlertTexts';
import {
  BadgeAlert,
  BadgeDisburseProcess,
  BadgeInformation,
  BadgeJasa,
  BadgeProcess,
  BadgeRequirement,
  BadgeStar,
} from '../../../components/basic';
import { nav } from '../../../core/navigation/navigation';
import { Group } from '../Group';

/**
 * The type rejects a misspelled entry but does not demand completeness, so a new BadgeAlertType
 * has to be added by hand to appear. Entries double as React keys and must stay unique.
 */
const ALERTS: readonly BadgeAlertType[] = [
  'default',
  'rejected',
  'suspend',
  'order-limit',
  'bank',
  'seller-uncomplete',
  'change-password',
  'complete-phone',
];
const REASON = 'Foto KTP buram';
/**
 * A long sentence reused in three kinds of badge to show how they handle wrapping.
 */
const PROBLEM = 'Silahkan perbarui nomor rekening untuk optimasi proses pencairan pendapatan Anda.';

export function Badges() {
  // The rate of 3.5 exercises a fractional rating at each size. The negative margin of 16 lets the
  // alerts extend past the content edges on both sides.
  return (
    <>
      <Group title="BadgeRequirement, BadgeStar, BadgeInformation">
        <BadgeRequirement />
        <BadgeRequirement type="OPTIONAL" />
        {['sm', 'md', 'lg', 'xl'].map((size) => (
          <BadgeStar key={size} size={size} rate={3.5} />
        ))}
        <View style={{ flexDirection: 'row' }}>
          <BadgeInformation information={PROBLEM} />
        </View>
      </Group>
      <Group title="BadgeAlert, BadgeInfoPerusahaan">
        <View style={{ marginHorizontal: -16 }}>
          {ALERTS.map((type) => (
            <BadgeAlert
              key={type}
              type={type}
              title="Pengajuan Dokumen"
              description={REASON}
              navigation={nav}
            />
          ))}
          <BadgeAlert withoutIcon description={PROBLEM} />
          <BadgeInfoPerusahaan navigation={nav} />
          <BadgeInfoPerusahaan />
        </View>
      </Group>
      <Group title="BadgeDisburseProcess, BadgeProcess, BadgeJasa">
        <BadgeDisburseProcess
          title="Perbarui Informasi Nomor Rekening"
          description={PROBLEM}
          buttonTitle="Perbarui Rekening Disini"
        />
        <BadgeDisburseProcess title="Pencairan dana sedang diproses" />
        <BadgeProcess title="Sedang diproses" />
        <BadgeJasa />
      </Group>
    </>
  );
}
