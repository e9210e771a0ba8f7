import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import type { SettingContext } from './settingTypes';

/** For what is alike on every device, such as the decimals of a range. */
export const anyDevice: SettingContext = {
  sn: '',
  link: 'cloud',
  deviceType: InverterTypeEnum.UNKNOWN,
  arm: 0,
  dsp: 0,
  current: () => undefined,
  read: () => undefined,
};
