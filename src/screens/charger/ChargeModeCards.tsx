import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { ChargeModeIcon } from './ChargeModeIcon';
import { ChargeMode, type ChargeModeName, runModes } from './chargeStatus';

interface ChargeModeCardsProps {
  chargeMode?: ChargeModeName;
  onChoose: (mode: keyof typeof runModes) => void;
  /** For a charger that cannot charge now. The mode can be chosen all the same. */
  isGrey?: boolean;
}

const cards = [
  { name: 'FAST_CHARGE', title: 'charging.fastEcoMode', color: ink.fast, description: 'Fast' },
  { name: 'GREEN_CHARGE', title: 'charging.green', color: ink.green, description: 'Green' },
] as const;

/** The two ways to charge, each with a word of explanation behind its corner. */
export function ChargeModeCards({ chargeMode, onChoose, isGrey = false }: ChargeModeCardsProps) {
  const { t } = useI18nFormat();
  const chosen = chargeMode && ChargeMode[chargeMode]?.mode;

  return (
    <View role="radiogroup" aria-label={t('chanrgingMode')} style={styles.cards}>
      {cards.map(({ name, title, color, description }) => {
        const isChosen = chosen === ChargeMode[name].mode;
        const glow = isChosen && !isGrey && { borderColor: color, boxShadow: `0 0 6px ${color}66` };
        return (
          <View key={name} style={[styles.card, isGrey && styles.grey, glow]}>
            <PressArea
              role="radio"
              aria-checked={isChosen}
              aria-label={t(title)}
              shade="area"
              onPress={() => onChoose(name)}
              style={styles.choice}
            >
              <ChargeModeIcon mode={runModes[name]} disabled={isGrey} />
              <Text style={styles.title}>{t(title)}</Text>
            </PressArea>
            <PressArea
              aria-label={`${t('charging.mode.des')}: ${t(title)}`}
              shade="icon"
              hitSlop={6}
              onPress={() => navigate('/charging/modedes', { mode: description })}
              style={styles.info}
            >
              <CustomIcon name="icon_app_info_18" size={18} color={ink.weak} />
            </PressArea>
          </View>
        );
      })}
    </View>
  );
}

const styles = myStyleSheet.create({
  cards: { flexDirection: 'row', gap: 12 },
  card: { flex: 1, borderWidth: 1, borderRadius: 8, borderColor: ink.paper, backgroundColor: ink.paper },
  grey: { borderColor: ink.fieldLine, backgroundColor: ink.chip },
  choice: { flexGrow: 1, alignItems: 'center', gap: 8, paddingVertical: 16, paddingHorizontal: 8, borderRadius: 8 },
  title: { fontSize: 14, lineHeight: 20, color: ink.strong, textAlign: 'center' },
  info: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
