import { useSettingsPage } from '@/components/settings/useSettingsPage';
import { parseNumber } from '@/core/format/parseNumber';
import { usePageParams } from '@/core/navigation/usePageParams';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import { groupConfig } from '@/device/cloudSettings/groupConfig';
import { sendCommands } from '@/device/settings/sendCommands';

/** What the inverter may give to the grid and take from it, which it keeps itself. */
export function useGridLimits(isOnline: boolean) {
  const { sn, ratedPower } = usePageParams('/screens/paramsController/IntelligentMode/BasicSetting');
  const source = cloudSource(sn, { ratedPower, intelligentMode: true });
  const page = useSettingsPage({
    source,
    sections: groupConfig.IntelligentMode,
    access: isOnline ? undefined : 'offline',
  });
  const { current } = page.context;
  // What the inverter has not told is not told to the cloud as "off".
  const isOn = (code: 'antiRefluxState' | 'compensate') => {
    const value = current(code) ?? undefined;
    return value === undefined ? undefined : Number(value) === 1;
  };
  // "--" where nobody knows the rated power.
  const power = (code: 'upPowerPct' | 'powerFromGrid') => parseNumber(String(current(code) ?? ''));

  return {
    page,
    /** Without what the inverter has, the cloud would be told that there are no limits. */
    canSave: page.value !== undefined && page.isValid,
    isNothingSold: !!isOn('antiRefluxState') && power('upPowerPct') === 0,
    /** As the cloud keeps them beside the prices. */
    record: {
      exportLimit: isOn('antiRefluxState'),
      importLimit: isOn('compensate'),
      powerToGrid: power('upPowerPct'),
      powerFromGrid: power('powerFromGrid'),
    },
    /** Gives the names of what the inverter has not taken: it stays on the page. */
    async write(signal: AbortSignal): Promise<readonly string[]> {
      const commands = page.commands();
      if (!commands.length) return [];
      const lines = commands.flatMap(({ lines: own = [] }) => own);
      let failed: readonly string[] = lines.map(({ code }) => code);
      try {
        failed = await sendCommands(source, commands, signal);
      } finally {
        // It reads again, which is not for whoever logs in next.
        if (!signal.aborted) page.settle(failed);
      }
      return lines.filter(({ code }) => failed.includes(code)).map(({ title }) => title);
    },
  };
}
