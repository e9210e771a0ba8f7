import { SettingsList } from '@/components/settings/SettingsList';
import { useSettingsPage } from '@/components/settings/useSettingsPage';
import { directSource } from '@/device/directSettings/directSource';
import type { DirectSettingCode } from '@/device/directSettings/settingMap';
import type { SettingCode, SettingSection } from '@/device/settings/settingTypes';

interface DirectSettingsProps {
  sections: readonly SettingSection<DirectSettingCode>[];
  /** What can be changed on the slave of a parallel system. */
  slaveCan?: readonly SettingCode[];
}

const nothing: readonly SettingCode[] = [];

/** Settings of the device in session. */
export function DirectSettings({ sections, slaveCan = nothing }: DirectSettingsProps) {
  const page = useSettingsPage({ source: directSource(), sections, slaveCan });
  return <SettingsList page={page} />;
}
