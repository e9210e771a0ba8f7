import type { CloudSettingCode } from '../settings/settingMap';
import type { SettingSection } from '../settings/settingTypes';
import { gen2GroupConfig, groupConfig } from './groupConfig';

type Sections = readonly SettingSection<CloudSettingCode>[];
type Node = { [key: string]: Node | undefined };

/** The sections of a page, by its key or its path in the layout; none for a page that the device does not have. */
export function getRenderCategory(key: string | readonly string[], gen2: boolean): Sections {
  const layout = (gen2 ? gen2GroupConfig : groupConfig) as unknown as Node;
  const node = [key].flat().reduce<Node | undefined>((parent, step) => parent?.[step], layout);
  return (node?.options ?? node ?? []) as unknown as Sections;
}
