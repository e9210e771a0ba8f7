import { Image, Text, View } from 'react-native';
import type { StationShare } from '@/api/ownerStationApi';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useAccent } from '@/components/kit/accent';
import { PressArea } from '@/components/kit/PressArea';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface ShareItemProps {
  share: Pick<StationShare, 'name' | 'account' | 'imageUrl'>;
  /** Since when, as the user writes dates. */
  since?: string;
  /** The person shares the station with the user. */
  isShare: boolean;
  /** Without it nobody can be removed. */
  onRemove?: () => void;
}

/** Somebody with whom a station is shared, or who shares it. */
export function ShareItem({ share: { name, account, imageUrl }, since, isShare, onRemove }: ShareItemProps) {
  const { t } = useI18nFormat();
  const { buttonColor } = useAccent();
  const facts = [
    { label: t(isShare ? 'station.ownerMail' : 'station.visitorMail'), value: account },
    { label: t('station.shareDate'), value: since },
  ];
  return (
    <View style={styles.item}>
      <View style={styles.person}>
        {imageUrl ? (
          <Image source={{ uri: imageUrl }} style={styles.avatar} aria-hidden />
        ) : (
          <CustomIcon name="morentouxiang" size={54} color={ink.faint} />
        )}
        {onRemove && (
          <PressArea
            aria-label={i18nFormat('stationShare.removePerson', { name: name || account || '' })}
            onPress={onRemove}
            hitSlop={10}
            style={[styles.remove, { borderColor: buttonColor }]}
          >
            <Text numberOfLines={1} style={[styles.removeText, { color: buttonColor }]}>
              {t('stationShare.remove')}
            </Text>
          </PressArea>
        )}
      </View>
      <View style={styles.facts}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        {facts.map(({ label, value }) => (
          <Text key={label} style={styles.fact}>
            {`${label}   `}
            <Text style={styles.value}>{value || '--'}</Text>
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = myStyleSheet.create({
  item: { minHeight: 134, flexDirection: 'row', alignItems: 'center' },
  person: { width: '30%', alignItems: 'center' },
  avatar: { width: 50, height: 50, borderRadius: 25 },
  remove: {
    minWidth: 68,
    minHeight: 24,
    justifyContent: 'center',
    marginTop: 10,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 12,
  },
  removeText: { fontSize: 11, textAlign: 'center' },
  facts: { flex: 1, paddingLeft: 16 },
  name: { marginBottom: 12, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: ink.strong },
  fact: { fontSize: 12, lineHeight: 18, color: ink.normal },
  value: { color: ink.strong },
});
