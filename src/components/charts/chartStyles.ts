import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/** Looks that all charts share. */
export const chartStyles = myStyleSheet.create({
  'chart-view': { margin: 16, marginBottom: 0 },
  'chart-view__container': {
    position: 'relative',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
  },
  'chart-view__loading': { position: 'absolute', top: 50, bottom: 0, width: '100%', zIndex: 10 },
  /** The chart in view while the next one is on its way. */
  previous: { opacity: 0.4 },
  leftContent: {
    width: 227,
    paddingTop: 24,
    paddingLeft: 48,
    borderRightWidth: 1,
    borderRightColor: ink.chip,
  },
  flexCenter: { flexDirection: 'row', alignItems: 'center' },
  toU_curColor: { width: 10, height: 10, marginRight: 5, borderRadius: 2 },
  toU_curTxt: { width: 150 },
  ml6: { marginLeft: 6 },
  mb12: { marginBottom: 12 },
  mt22: { marginTop: 22 },
});
