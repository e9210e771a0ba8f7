import { useMemo } from 'react';
import { Text, View } from 'react-native';
import { FlowCard } from '@/components/energyFlow/FlowCard';
import type { FlowColors } from '@/components/energyFlow/FlowData';
import { Icon } from '@/components/icons/Icon';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { mix } from '@/theme/pictures/shades';
import type { StationDataV1 } from '@/v1/api/station';
import { themeV1 } from '@/v1/brand/themeV1';
import { runTypes } from '@/v1/stations/stationCodes';
import { flowDataOf, placesOf } from './flowDataOf';

const colors: FlowColors = {
  // Bare, these two would be too pale for drawings.
  pvNode: mix(themeV1.inputNodeColor, '#0a5c9c', 0.4),
  batteryNode: mix(themeV1.batteryNodeColor, '#1d6b10', 0.4),
  meterNode: themeV1.meterNodeColor,
  loadNode: themeV1.loadNodeColor,
  thirdNode: themeV1.thirdNode,
  inverterNode: themeV1.buttonColor,
};

/** What flows between a station's inverter and the things around it; nothing for a station of an unknown kind. */
export function FlowDiagram({ station }: { station: StationDataV1 }) {
  const { t } = useI18nFormat();
  const { data, layout } = useMemo(() => {
    const formula = '(10*0.8+20*0.7)/30*100%=73%';
    const socDesc = [t('powerFlowTips1'), t('powerFlowTips2'), t('powerFlowTips3'), formula].join('\n');
    const flow = flowDataOf(station);
    return { data: { ...flow, socDesc }, layout: placesOf(flow) };
  }, [station, t]);
  if (!data.showNodeArr.length) return null;

  const { stationRunType, dataNodeMap } = station;
  const isMeterFaulty = stationRunType === runTypes.masterAndSlaves && dataNodeMap?.meterNode?.meterWorking === false;
  return (
    <FlowCard powerData={data} colors={colors} layout={layout}>
      {isMeterFaulty && (
        <View style={styles.note}>
          <Icon name="icon-jinggao1" size={20} color={themeV1.errTipsColor} />
          <Text style={styles.text}>{t('meterAbnormalInfo')}</Text>
        </View>
      )}
    </FlowCard>
  );
}

const styles = myStyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
  text: { flex: 1, fontSize: 12, lineHeight: 18, color: themeV1.fontSecondary },
});
