import { makeStyles, outlined, row } from '../../foundation/theme';

/** The product form's named looks. Its sections have their own styles beside them. */
export const useStyles = makeStyles((c, text, card) => ({
  sectionNext: { marginTop: 24 },
  viewSection: { padding: 16, backgroundColor: c.container },
  subTitle: { ...text.bold16, marginBottom: 12 },
  label: text.semiBold14,
  labelMd: text.regular14,
  labelMdBold: text.bold14,
  viewLabelMdBold: { ...row, gap: 8, marginBottom: 8 },
  viewFlexRow: { ...row, justifyContent: 'space-between' },
  fdRow: { flexDirection: 'row' },
  ml10: { marginLeft: 10 },
  textBold: { fontFamily: text.bold14.fontFamily },
  desc: { ...text.regular14, flexShrink: 1 },
  info: { ...text.regular12, color: c.textAshen },
  helper: { ...text.regular10, color: c.danger },

  viewCheck: { flexDirection: 'row', alignItems: 'flex-start' },
  radioBox: { ...outlined(c), padding: 16, borderRadius: 8 },
  radioBoxDisabled: { backgroundColor: c.border },

  containerCategory: { ...card, ...row, minHeight: 44, paddingHorizontal: 12 },
  textCategory: { ...text.regular14, flex: 1 },
  textCategoryPlaceholder: { ...text.regular14, flex: 1, color: c.textPlaceholder },

  wrapperMessage: { padding: 12, borderRadius: 8, backgroundColor: c.warningAccent },
  wrapperMessagePrice: { padding: 12, borderRadius: 8, backgroundColor: c.cardTitle },
  btnMessage: { ...text.bold12, color: c.secondary },
  btnMessageOpacity: { ...text.bold12, color: 'rgba(0, 146, 172, 0.5)' },
  previewHC: { ...outlined(c), padding: 12, borderRadius: 8 },
  hargaCoret: { ...text.regular12, textDecorationLine: 'line-through' },

  wrapperPreorder: { ...outlined(c), padding: 12, borderRadius: 8 },
}));
