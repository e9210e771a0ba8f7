import { CustomIcon, type CustomIconName } from '@/components/icons/CustomIcon';
import { type OverviewStatItem, OverviewStatsCard } from '@/components/stations/OverviewStatsCard';
import type { TextKey } from '@/i18n/dictionary';
import type { RunningOverviewV1 } from '@/v1/api/overview';
import { themeV1 } from '@/v1/brand/themeV1';

type Saving = RunningOverviewV1['plantTrees'];

const saving = (icon: CustomIconName, text: TextKey, value: Saving, unit = ''): OverviewStatItem => ({
  icon: <CustomIcon name={icon} size={40} color={themeV1.buttonColor} />,
  text,
  value,
  unit,
});

/** Above a tonne in tonnes. */
const weight = (icon: CustomIconName, text: TextKey, kilogrammes: Saving) =>
  Number(kilogrammes) > 1000
    ? saving(icon, text, (Number(kilogrammes) / 1000).toFixed(2), '(t)')
    : saving(icon, text, kilogrammes, '(kg)');

/** What all stations spare the air; dashes while that is not known. */
export const FleetSavings = ({ plantTrees, carbonDioxideReduction, saveCoal }: RunningOverviewV1) => (
  <OverviewStatsCard
    data={[
      saving('icon_app_tree-icon_40', 'afforestation', plantTrees),
      weight('icon_app_co2-icon_40', 'co2Reduction', carbonDioxideReduction),
      weight('icon_app_coal-icon_40', 'saveCoal', saveCoal),
    ]}
    valueSize={14}
  />
);
