import { myStyleSheet } from '@/core/style/myStyleSheet';

export const layoutStyles = myStyleSheet.create({
  root: { margin: 16 },
  container: { marginHorizontal: 16, marginTop: 16 },
  content: { paddingHorizontal: 16, paddingVertical: 0 },
  /** Of a card with rows, which bring most of their room along. */
  rows: { paddingVertical: 4 },
  flexCenter: { justifyContent: 'center', alignItems: 'center' },
  justifyCenter: { justifyContent: 'center' },
  flexRowCenter: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  flexRowCenterSpaceBetween: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  flexVerCenter: { flexDirection: 'row', alignItems: 'center' },
  flexStart: { flexDirection: 'row', alignItems: 'flex-start' },
  flexHorCenter: { alignItems: 'center' },
});
