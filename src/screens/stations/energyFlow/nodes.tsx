import type { ViewStyle } from 'react-native';
import type { SingleStationData } from '@/api/stationApi';
import { FlowNode } from '@/components/energyFlow/FlowNode';
import { powerStationIcon } from '@/components/energyFlow/powerStationIcon';
import { quantityText } from '@/core/format/formatHelpers';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { TextKey } from '@/i18n/dictionary';
import { BatteryLevel } from './BatteryLevel';
import { FlowListDetail } from './FlowListDetail';
import { FlowValueDetail } from './FlowValueDetail';

export interface NodeProps {
  data: SingleStationData;
  style: ViewStyle;
  /** The node's place, seen from the middle of the diagram. */
  origin: { x: number; y: number };
}

const icons = powerStationIcon();

/** The text for a figure that flows two ways. */
const bySign = (value: number | null, positive: TextKey, negative: TextKey, otherwise: TextKey): TextKey => {
  if (!value) return otherwise;
  return value > 0 ? positive : negative;
};

export function PvNode({ data, ...place }: NodeProps) {
  const { t } = useI18nFormat();
  const offline = data.status === 'OFFLINE';
  const figure = { value: data.pvPower, unit: data.pvPowerUnit, label: t('inverter.pvPower') };
  return (
    <FlowNode {...place} {...figure} icon={offline ? icons.pvGray : icons.pvNode} offline={offline}>
      <FlowValueDetail {...figure} icon={icons.pvNodeBig} />
    </FlowNode>
  );
}

export function MeterNode({ data, ...place }: NodeProps) {
  const { t } = useI18nFormat();
  const offline = data.status === 'OFFLINE';
  const value = data.meterPower;
  const label = t(bySign(value, 'export.power', 'import.power', 'device.gridPower'));
  const figure = { value, unit: data.meterPowerUnit, label };
  return (
    <FlowNode {...place} {...figure} icon={offline ? icons.meterGray : icons.meterNode} offline={offline}>
      <FlowValueDetail {...figure} icon={icons.meterNodeBig} />
    </FlowNode>
  );
}

export function BatteryNode({ data, ...place }: NodeProps) {
  const { t } = useI18nFormat();
  const offline = data.status === 'OFFLINE';
  const { soc, showSOC, batteryPower: value } = data;
  const label = t(bySign(value, 'discharging.power', 'charging.power', 'inverter.batteryPower'));
  const figure = { value, unit: data.batteryPowerUnit, label };
  const isFull = soc === 100;
  const level = { soc, showSOC, power: value };
  const isTold = showSOC && soc !== null && !offline;
  const charge = isTold && `${t('inverter.soc')} ${quantityText(Math.round(soc), '%')}`;
  const icon = (
    <BatteryLevel {...level} size="small">
      {isFull ? icons.batteryNode_100 : icons.batteryNode_0}
    </BatteryLevel>
  );
  const bigIcon = (
    <BatteryLevel {...level} size="big">
      {isFull ? icons.batteryNode_100_big : icons.batteryNode_0_big}
    </BatteryLevel>
  );
  return (
    <FlowNode
      {...place}
      {...figure}
      label={charge ? `${charge}, ${label}` : label}
      icon={offline ? icons.betteryGray : icon}
      offline={offline}
    >
      <FlowValueDetail {...figure} icon={bigIcon} />
    </FlowNode>
  );
}

export function LoadNode({ data, ...place }: NodeProps) {
  const { t } = useI18nFormat();
  const offline = data.status === 'OFFLINE';
  const title = t('overView.useElectricity');
  const options = [
    {
      icon: icons.chargeNode,
      value: data.chargingStationPowerStr,
      label: t('statistics.station.CP_CHARGER_OUT_POWER'),
    },
    { icon: icons.general_consumption, value: data.loadPowerStr, label: t('statistics.station.LOAD_POWER') },
    { icon: icons.loadNodeTotal, value: data.totalLoadPowerStr, label: t('overView.total') },
  ];
  return (
    <FlowNode
      {...place}
      icon={offline ? icons.loadGray : icons.loadNode}
      label={title}
      value={data.totalLoadPower}
      unit={data.totalLoadPowerUnit}
      offline={offline}
    >
      <FlowListDetail title={title} options={options} />
    </FlowNode>
  );
}

export function ThirdNode({ data, ...place }: NodeProps) {
  const { t } = useI18nFormat();
  const offline = data.status === 'OFFLINE';
  const title = t('statistics.station.total_THIRD_PART_POWER');
  const options = [
    {
      icon: icons.diesel_generator,
      value: data.dgPowerStr,
      label: t('statistics.station.DIESEL_GENERATOR_POWER'),
    },
    {
      icon: icons.third_Tarty_prodution,
      value: data.threeWayPowerGenerationStr,
      label: t('statistics.station.THIRD_PART_POWER'),
    },
    { icon: icons.thirdNodeTotal, value: data.totalThirdPowerGenerationStr, label: t('overView.total') },
  ];
  return (
    <FlowNode
      {...place}
      icon={offline ? icons.thirdGray : icons.thirdNode}
      label={title}
      value={data.totalThirdPowerGeneration}
      unit={data.totalThirdPowerGenerationUnit}
      offline={offline}
    >
      <FlowListDetail title={title} options={options} />
    </FlowNode>
  );
}
