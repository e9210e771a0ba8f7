import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { useAccent } from '@/components/kit/accent';
import { Card } from '@/components/kit/Card';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '@/v1/brand/themeV1';

/** For whom the account is to be. Owners register here, organisations ask their supplier. */
export default function RegisterSelect() {
  const { t } = useI18nFormat();
  const { linkColor } = useAccent();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <RoleCard icon="icon-touxiang" title={t('isOwner')} open={() => navigate('/pages/register')}>
        <Text style={[styles.text, { color: linkColor }]}>{t('clickToRegister')}</Text>
      </RoleCard>
      <RoleCard icon="icon-qiyexinxi" title={t('isOragnize')}>
        <Text style={styles.text}>{t('orgDesc1')}</Text>
        <Text style={styles.text}>{t('orgDesc2')}</Text>
      </RoleCard>
    </ScrollView>
  );
}

interface RoleCardProps {
  icon: ComponentProps<typeof Icon>['name'];
  title: string;
  /** Without it the card is only told. */
  open?: () => void;
  children: ReactNode;
}

const RoleCard = ({ icon, title, open, children }: RoleCardProps) => (
  <Card onPress={open} noShadow={!open} containerStyle={!open && styles.closed} contentStyle={styles.card}>
    <View style={styles.icon}>
      <Icon name={icon} size={50} color={open ? themeV1.iconColor : themeV1.iconInactive} />
    </View>
    <View style={styles.texts}>
      <Text style={[styles.title, !open && styles.closedTitle]}>{title}</Text>
      {children}
    </View>
  </Card>
);

const styles = myStyleSheet.create({
  page: { gap: 16, padding: themeV1.contentPadding },
  card: { minHeight: 114, flexDirection: 'row', alignItems: 'center', padding: 0, paddingRight: 16 },
  closed: { borderWidth: 1, borderColor: themeV1.lineColor, backgroundColor: themeV1.listLineColor },
  icon: { width: 100, alignItems: 'center' },
  texts: { flex: 1, gap: 6, paddingVertical: 16 },
  title: { fontSize: themeV1.lFontSize, lineHeight: 22, fontWeight: 'bold', color: themeV1.fontPrimary },
  closedTitle: { color: themeV1.labelColor },
  text: { fontSize: 13, lineHeight: 18, color: themeV1.fontSecondary },
});
