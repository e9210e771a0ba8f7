import type { ComponentProps } from 'react';
import { appFontGlyphMap } from '@/components/icons/appFontGlyphMap';
import { CustomIcon, type CustomIconName } from '@/components/icons/CustomIcon';
import { Icon } from '@/components/icons/Icon';

/** Names of the legacy servers beside those of `Icon`. */
export const furtherNames: Partial<Record<string, keyof typeof appFontGlyphMap | CustomIconName>> = {
  'icon-PVgongshuai': 'icon_app_station-photovoltaic_20',
  'icon-bianji1': 'icon-bianji',
  'icon-daiji1': 'icon-daiji',
  'icon-dianchigongshuai': 'icon_app_battery_40',
  'icon-dianhua': 'icon-shouhou',
  'icon-dianwanggongshuai': 'icon_app_station-electric_20',
  'icon-disanfangfadian': 'a-app_GENport',
  'icon-fuzaigongshuai': 'icon_app_station-consumption_20',
  'icon-gaojingxiangqing-tiaozhuan': 'icon-arrow-right',
  'icon-guanyu': 'icon-guanyuwomen',
  'icon-guzhang1': 'icon-guzhang',
  'icon-jiebang': 'jiebang',
  'icon-kaiji': 'icon_app_power-on_24',
  'icon-lixian2': 'icon-lixian',
  'icon-peizhi': 'icon-canshushezhi-05',
  'icon-qiyexinxi1': 'icon-qiyexinxi',
  'icon-shaixuan_moren': 'icon-shaixuan',
  'icon-shaixuan_xuanzhong': 'icon-shaixuan',
  'icon-shanchu': 'shanchu',
  'icon-shebeixiangqing-canshushezhi': 'icon-canshushezhi-05',
  'icon-shezhi1': 'icon-shezhi',
  'icon-shouhoufuwu': 'icon-shouhou',
  'icon-tianjiashebei': 'icon-tianjiashebei1',
  'icon-youjian': 'icon-dianziyoujian',
  'icon-yunhang1': 'icon-yunhang',
  'icon-yunxiazai1': 'icon-yunxiazai',
  'icon-zanting': 'icon_app_halt_24',
  'icon-zhandian1': 'icon-zhandian',
  'icon-zhongqi': 'icon_app_reboot_24',
};

const isOfIcon = (name: string): name is keyof typeof appFontGlyphMap => Object.hasOwn(appFontGlyphMap, name);

type IconV1Props = Pick<ComponentProps<typeof Icon>, 'size' | 'color'> & { name: string };

/** An icon by the name that a legacy server gives; nothing where it names no drawing. */
export function IconV1({ name, ...look }: IconV1Props) {
  const drawing = furtherNames[name] ?? name;
  return isOfIcon(drawing) ? (
    <Icon name={drawing} {...look} />
  ) : (
    <CustomIcon name={drawing as CustomIconName} {...look} />
  );
}
