import { View } from 'react-native';
import { requestChargingStart } from '@/api/deviceApi';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ChargeModeCards } from './ChargeModeCards';
import { ChargerButton } from './ChargerButton';
import { type ChargeModeName, ChargeStatus } from './chargeStatus';
import { questionsOfStart } from './orderQuestions';
import type { SendOrder } from './useCharger';
import { useQuestions } from './useQuestions';

export interface OrderCardProps {
  sn: string;
  /** As `displayStatus` tells it. */
  status: string;
  /** Of the inverter. */
  workMode: string;
  /** An order is under way. */
  isBusy: boolean;
  /** One has just been given: not even a stop follows it. */
  isWaiting: boolean;
  order: SendOrder;
  stop: () => void;
}

interface ChargeNowCardProps extends OrderCardProps {
  chargeMode: ChargeModeName;
  onModeChange: (mode: ChargeModeName) => void;
}

/** Starts and stops charging. */
export function ChargeNowCard({
  sn,
  status,
  workMode,
  isBusy,
  isWaiting,
  order,
  stop,
  chargeMode,
  onModeChange,
}: ChargeNowCardProps) {
  const { t } = useI18nFormat();
  const { ask, dialog } = useQuestions();
  const { disabled, showNowStart, showNowStop } = ChargeStatus[status] ?? {};

  const start = () => {
    const runControlModelEnum = chargeMode === 'GREEN_CHARGE' ? 'GREEN_CHARGE' : 'FAST_CHARGE';
    ask(questionsOfStart(status, workMode, chargeMode), () =>
      order(() => requestChargingStart({ chargerSN: sn, runControlModelEnum })),
    );
  };

  return (
    <View style={styles.card}>
      <ChargeModeCards chargeMode={chargeMode} onChoose={onModeChange} isGrey={disabled} />
      {showNowStart && <ChargerButton title={t('charging.startCharging')} disabled={isBusy} onPress={start} />}
      {showNowStop && <ChargerButton title={t('charging.stopCharging')} disabled={isWaiting} onPress={stop} />}
      {dialog}
    </View>
  );
}

const styles = myStyleSheet.create({ card: { gap: 16 } });
