import { StyleSheet, Text, View } from 'react-native';
import { getColorWithOpacity } from '@/components/kit/getColorWithOpacity';
import { StationStatePicture } from '@/components/stations/StationStatePicture';
import { stationStates } from '@/components/stations/stationStates';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';

/** A station's state in its colour. */
export function StatusChip({ status }: { status: string }) {
  const { t } = useI18nFormat();
  const state = stationStates[status];
  return (
    <View style={[styles.chip, state && { backgroundColor: getColorWithOpacity(state.color, 0.15) }]}>
      {state && <StationStatePicture status={status} />}
      <Text style={[styles.text, { color: state?.color }]}>{state?.text ? t(state.text) : '--'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 4,
  },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 18 },
});
