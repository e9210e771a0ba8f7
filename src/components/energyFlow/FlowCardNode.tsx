import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { RemindModal } from '@/components/kit/dialogs/RemindModal';
import { PressArea } from '@/components/kit/PressArea';
import { quantityText } from '@/core/format/formatHelpers';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';
import { ink } from '@/theme/ink';
import { mix } from '@/theme/pictures/shades';
import { BatteryBar } from './BatteryBar';
import type { FlowData, FlowNodeName, FlowNodeValue } from './FlowData';
import { batteryColor, powerStationIcon, strokeColor } from './flowCardPictures';
import { isGrey } from './flowLayouts';

interface PlacedProps {
  /** Of the node's centre. */
  x: number;
  y: number;
  color?: string;
}

const SIZE = 56;

interface RingProps extends PlacedProps {
  label?: string;
  /** It holds a button, which has the label. */
  hasButton?: boolean;
  children: ReactNode;
}

const Ring = ({ x, y, color = strokeColor(), label, hasButton = false, children }: RingProps) => (
  <View
    accessible={!!label}
    role={label ? 'img' : undefined}
    aria-label={label}
    aria-hidden={!label && !hasButton}
    style={[styles.ring, { left: x - SIZE / 2, top: y - SIZE / 2, borderColor: mix(color, ink.paper, 0.7) }]}
  >
    {children}
  </View>
);

/** What each node is called, by the direction of its flow. */
const titles: Record<FlowNodeName, readonly [whenPositive: TextKey, whenNegative?: TextKey, atRest?: TextKey]> = {
  pvNode: ['inverter.pvPower'],
  meterNode: ['export.power', 'import.power', 'device.gridPower'],
  loadNode: ['overView.useElectricity'],
  batteryNode: ['discharging.power', 'charging.power', 'inverter.batteryPower'],
  thirdNode: ['statistics.station.total_THIRD_PART_POWER'],
  chargePipeNode: ['statistics.station.CP_CHARGER_OUT_POWER'],
};

interface FlowCardNodeProps extends PlacedProps {
  name: FlowNodeName;
  data: FlowData;
}

/** A source or consumer around the inverter: its icon says which, its power stands beneath. */
export function FlowCardNode({ name, data, ...place }: FlowCardNodeProps) {
  const { t } = useI18nFormat();
  const isOff = isGrey(data, name);
  const isBeside = name === 'thirdNode' || name === 'chargePipeNode';
  // Old figures of what hangs on other devices would mislead.
  const value = isBeside && data.stationStatus === 'OFFLINE' ? undefined : data[name];
  const { viewData = isBeside && value === null ? '0.00' : null, unit = 'kW', originData = 0 } = value ?? {};
  const [whenPositive, whenNegative = whenPositive, atRest = whenPositive] = titles[name];
  const title = t(originData > 0 ? whenPositive : originData < 0 ? whenNegative : atRest);
  const isBattery = name === 'batteryNode';
  const charge = isBattery && data.soc !== null ? `, ${quantityText(Math.round(data.soc), '%')}` : '';
  const power = quantityText(viewData, unit);
  const label = `${title}: ${power}${charge}`;
  const hasButton = isBattery && data.showSocDesc === true;

  return (
    <Ring {...place} label={hasButton ? undefined : label} hasButton={hasButton}>
      {isBattery ? (
        <Battery data={data} color={place.color} isOff={isOff} label={label} />
      ) : (
        powerStationIcon(isOff, place.color)[name]
      )}
      {!!viewData && !data.onlyShown && (
        <Text allowFontScaling={false} numberOfLines={1} aria-hidden={hasButton} style={styles.value}>
          {power}
        </Text>
      )}
    </Ring>
  );
}

interface BatteryProps extends Pick<PlacedProps, 'color'> {
  data: FlowData;
  isOff: boolean;
  label: string;
}

function Battery({ data: { soc, showSocDesc = false, socDesc }, color, isOff, label }: BatteryProps) {
  const { t } = useI18nFormat();
  const [isExplained, explain] = useState(false);
  const picture = (
    <>
      {powerStationIcon(isOff, color).batteryNode}
      <BatteryBar
        width={18}
        height={13}
        soc={soc}
        unknownWidth={14.4}
        colors={isOff ? [ink.weak, ink.weak] : batteryColor(color)}
        style={styles.charge}
      />
      {soc !== null && !isOff && (
        <Text allowFontScaling={false} numberOfLines={1} style={styles.percent}>
          {Math.round(soc)}
        </Text>
      )}
    </>
  );
  if (!showSocDesc) return <View>{picture}</View>;
  return (
    <>
      <PressArea hitSlop={10} aria-label={label} onPress={() => explain(true)}>
        {picture}
      </PressArea>
      <RemindModal
        visible={isExplained}
        title={t('base.tip')}
        content={socDesc ?? t('soc.socDesc')}
        onBackdropPress={() => explain(false)}
      />
    </>
  );
}

/** The inverter in the middle, grey when nothing around it tells anything. */
export const InverterNode = ({
  isOff,
  value,
  ...place
}: PlacedProps & { isOff: boolean; value?: FlowNodeValue | null }) => (
  <Ring {...place}>
    {powerStationIcon(isOff, place.color).inverterNode}
    {!!value?.viewData && <Text style={styles.beneath}>{quantityText(value.viewData, value.unit)}</Text>}
  </Ring>
);

const styles = myStyleSheet.create({
  ring: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    borderWidth: 1.5,
    backgroundColor: ink.paper,
  },
  value: {
    width: 70,
    // Browsers would keep the text within its ring.
    maxWidth: 70,
    fontSize: 10,
    lineHeight: 13,
    color: ink.strong,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
  },
  beneath: {
    position: 'absolute',
    top: SIZE + 4,
    width: 100,
    fontSize: 12,
    lineHeight: 16,
    color: ink.strong,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
  },
  charge: { position: 'absolute', left: 0.4, top: 5.5, borderRadius: 2 },
  // Wider than the battery's body: three digits stay on one line.
  percent: {
    position: 'absolute',
    left: -3.6,
    top: 5.5,
    width: 26,
    fontSize: 9,
    lineHeight: 13,
    fontWeight: '600',
    letterSpacing: -0.3,
    color: ink.paper,
    textAlign: 'center',
  },
});
