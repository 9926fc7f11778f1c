/** What the bubbles of this screen point at. */
export type Stop = 'own' | 'fee' | 'estimate' | 'radius' | 'radiusInput' | 'update' | 'save';

/**
 * Hints and tour steps are both spread into the bubble, so a field added here reaches the
 * tooltip's props as well.
 */
type Texts = { title: string; description: string };
/**
 * A step names its own place. A hint has no `at`, since the hook uses its key for that, which
 * works because 'own' and 'radius' are stops too.
 */
type Step = Texts & { at: Stop };

/** Single hints, each with the mark that it leaves in the seller's `flagging`. */
export const HINTS: Record<'own' | 'radius', Texts & { flag: string }> = {
  own: {
    flag: 'info_active_self_courier',
    title: 'Atur Radius Pengiriman Radius',
    description: 'Anda dapat mengatur batas radius pengiriman maksimum untuk kurir pribadi disini.',
  },
  radius: {
    flag: 'info_radius_self_courier',
    title: 'Layanan Kurir Pribadi ke Seluruh Indonesia',
    description:
      'Saat ini Anda menerapkan Kurir Pribadi ke seluruh area di Indonesia. Anda dapat menonaktifkan layanan keseluruh Indonesia dan mengatur batas radius maksimum Layanan Kurir Pribadi.  ',
  },
};

/**
 * A tour can be ended in two places: by `flag` in the seller's profile, and by `over` in the
 * running app, which counts at once while the profile still has to be loaded again. `counter` goes
 * along with `flag` when the seller skips. In the tests the first skip of the 'own' tour leaves
 * both open and the second closes both.
 */
type Tour = {
  /**
   * Checked before the tour starts and handed on when it is finished or skipped. It has to differ
   * from the marks in `HINTS`: a seller who has closed both hints can still get the tour.
   */
  flag: string;
  /** Its place in `state.core.walkthrough`. */
  counter: string;
  /** Its place in `state.dashboard.walkthrough`, for as long as the app runs. */
  over: 'shipmentRpmInactive' | 'shipmentRpmActive';
  /**
   * Shown in this order, and the length gives the total. With five steps, index 0 reads as 1/5 and
   * index 4 is the last, which offers no skipping. An empty list would show no bubble.
   */
  steps: readonly Step[];
};

/** They begin as the seller switches the own courier on, and as it no longer goes everywhere. */
export const TOURS: Record<'own' | 'radius', Tour> = {
  own: {
    flag: 's_shipment_rpm_inactive',
    counter: 'countShipmentRpmInactiveSkipped',
    over: 'shipmentRpmInactive',
    steps: [
      {
        at: 'own',
        title: 'Layanan Pengiriman Kurir Pribadi',
        description: 'Anda dapat mengatur layanan pengiriman kurir pribadi disini.',
      },
      {
        at: 'fee',
        title: 'Masukkan Nominal Ongkos Kirim',
        description: 'Anda dapat mengatur nominal ongkos kirim pengiriman kurir pribadi disini.',
      },
      {
        at: 'estimate',
        title: 'Estimasi Durasi Pengiriman',
        description: 'Anda dapat mengatur minimum dan maksimum estimasi pengiriman.',
      },
      {
        at: 'radius',
        title: 'Atur Radius Pengiriman Maksimum',
        description:
          'Anda bisa nonaktifkan Kurir Pribadi ke seluruh Area di Indonesia, maka Kurir Pribadi hanya akan tersedia untuk pembeli di dalam radius maksimum.',
      },
      {
        at: 'save',
        title: 'Simpan Pengaturan Pengiriman',
        description: 'Klik disini untuk Menyimpan Pengaturan Layanan Kurir Pribadi.',
      },
    ],
  },
  radius: {
    flag: 's_shipment_rpm_active',
    counter: 'countShipmentRpmActiveSkipped',
    over: 'shipmentRpmActive',
    steps: [
      {
        at: 'radiusInput',
        title: 'Atur Radius Pengiriman Maksimum',
        description:
          'Anda dapat mengatur batas radius pengiriman maksimum untuk kurir pribadi disini.',
      },
      {
        at: 'update',
        title: 'Update Pratinjau Peta',
        description:
          'Klik disini untuk Update Peta dan memastikan jangkauan radius pengiriman kurir pribadi.',
      },
      {
        at: 'save',
        title: 'Simpan Perubahan Data',
        description: 'Klik disini untuk menyimpan perubahan data.',
      },
    ],
  },
};
