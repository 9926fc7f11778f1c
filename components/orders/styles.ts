import { makeStyles, palettes, row, tag } from '../../foundation/theme';

/**
 * The looks that mean something on the order screens, the same wherever they show. Plain layout
 * is beside its component.
 */
export const useStyles = makeStyles((c, text) => {
  const colors = palettes.default;
  const chip = { borderWidth: 1, borderRadius: 4, borderColor: '#E4E9F2', backgroundColor: c.card };
  const chosenChip = { ...chip, borderColor: c.secondary, backgroundColor: c.containerMilky };
  const orangeBadge = { ...tag, backgroundColor: '#FDE8D0' };
  const tempoMethod = { ...tag, backgroundColor: c.successAccent };
  const note = { padding: 12, borderRadius: 4, borderWidth: 1 };
  return {
    /** A status chip. */
    filterButton: chip,
    filterButtonActive: chosenChip,

    /** "Barang" or "Jasa". */
    productTypeBadge: orangeBadge,
    /** "Harga Tempo 30 Hari" on a product. */
    containerBadgetempo: orangeBadge,
    badgeTempo: { ...text.semiBold10, color: colors.tertiary },
    /** "Tempo 30 hari" beside the payment method. */
    viewTempoPaymentMethod: tempoMethod,
    btnTempoPaymentMethod: { ...text.bold12, color: c.success500 },
    /** "Metode ini diproses lebih lama". */
    labelWarningMethod: {
      ...text.regular12,
      color: c.tertiary,
      textDecorationLine: 'underline',
    },
    /** Between the buyer's name and the kind of payment. */
    viewDot: { justifyContent: 'center', paddingHorizontal: 6 },
    dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: c.text },

    /** "Unggah faktur pajak untuk proses disbursement". */
    taxDescContainer: { alignSelf: 'flex-end', ...tag, backgroundColor: c.lightOrange },
    uploadTaxDesc: { ...text.regular10, color: '#A76213', textAlign: 'right' },
    /** Uploads a tax invoice that was asked for again. */
    fakturContainer: { padding: 12, borderRadius: 8, backgroundColor: c.secondaryLight },
    faktur: { ...text.bold12, color: c.textSecondary, textAlign: 'center' },
    /** The requests for it, the newest on `fakturCardNewest`. */
    fakturCard: {
      ...note,
      borderRadius: 8,
      borderColor: c.border,
      backgroundColor: c.cardSecondary,
    },
    fakturCardNewest: { backgroundColor: c.containerMilky },
    fakturWarning: { alignSelf: 'flex-start', ...tag, backgroundColor: c.containerTint },
    fakturTextWarning: { ...text.medium12, color: '#484850' },
    reason: text.regular12,
    /** From one step of a history to the next. */
    timeline: { flex: 1, borderLeftWidth: 1.5, borderStyle: 'dashed', borderColor: '#9FA7BC' },

    /** The tax invoices' numbers have run out. */
    emptyNsfpWrapper: { borderLeftWidth: 4, borderColor: c.textError, backgroundColor: '#FFFAFA' },
    emptyNsfpContainer: { ...row, gap: 8, padding: 12 },
    nsfpText: { ...text.regular12, flex: 1 },
    nsfpLink: { ...text.bold12, color: c.secondaryLight, textDecorationLine: 'underline' },

    /** "Selesaikan Pekerjaan". */
    btnSendOrderJasa: { borderWidth: 1, borderColor: '#019EA9', backgroundColor: '#FFFFFF' },
    textColorJasa: { color: '#019EA9' },
    /** The payout's documents aren't there yet. */
    badgeWarning: { ...note, borderWidth: 0, borderRadius: 8, backgroundColor: c.warning50 },

    /** Boxes of the invoice view. */
    warningContainer: {
      ...note,
      borderColor: c.warningBorder ?? colors.warningBorder,
      backgroundColor: c.warningAccent,
    },
    infoContainer: {
      ...note,
      borderColor: c.infoBorder ?? colors.infoBorder,
      backgroundColor: c.cardTitle ?? colors.cardTitle,
    },
    textHighlight: { ...text.bold12, color: c.textHighlight ?? colors.textHighlight },
  } as const;
});

/** The red bubble with a tab's count. */
export const viewCountBadge = (count: number) =>
  ({
    minWidth: count < 10 ? 16 : 18,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#CA0C00',
  }) as const;

/** The buttons of an order card: one is at the right end, more fill the row. */
export const getStylesByStatus = (isSpread: boolean) =>
  ({ flexDirection: 'row', justifyContent: isSpread ? 'space-between' : 'flex-end' }) as const;
