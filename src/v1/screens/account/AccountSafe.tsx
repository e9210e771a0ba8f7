import { ScrollView, Text, View } from 'react-native';
import { Card } from '@/components/kit/Card';
import { LoadProblem } from '@/components/kit/LoadProblem';
import { MenuCards } from '@/components/kit/MenuCards';
import { Switch } from '@/components/kit/Switch';
import { TouchRow } from '@/components/kit/TouchRow';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { themeV1 } from '@/v1/brand/themeV1';
import { openEntry, useEntries } from '@/v1/core/menu';
import { readUser, saveUser } from '@/v1/core/ownRecords';
import { useRoleType, useSessionV1 } from '@/v1/core/session';
import { tellFailure } from '@/v1/core/tellFailure';

/** What the menu lists of the account, and whether device parameters ask for the password. */
export default function AccountSafe() {
  const { menuId = '' } = usePageParams('/pages/userCenter/accountSafe');
  const entries = useEntries({ menuId });
  const cards = entries.map((entry) => [{ key: entry.menuId, title: entry.name, open: () => openEntry(entry) }]);
  return (
    <ScrollView>
      <MenuCards cards={cards} />
      <PasswordSwitch />
    </ScrollView>
  );
}

function PasswordSwitch() {
  const { t } = useI18nFormat();
  const { needPasswordValidation = false } = useSessionV1().user;
  const role = useRoleType();
  const [isBusy, submit] = useSubmit();
  const maySetParameters =
    role.isOwner ||
    (role.isDistributor && !role.isDistributorVisitor) ||
    role.isPlatformSupper ||
    role.isPlatformManager ||
    role.isPlatformOperation;
  // A change whose answer was lost may hold.
  const record = useFetched(maySetParameters ? 'user' : null, readUser);
  if (!maySetParameters) return null;

  const turn = () =>
    submit(() =>
      saveUser({ needPasswordValidation: !needPasswordValidation }).then(
        () => showToast(t('saveSuccess')),
        tellFailure,
      ),
    );
  const title = t('isOpenPasswordValid');
  return (
    <View style={styles.block}>
      <Text style={styles.caption}>{t('paramsSettingManage')}</Text>
      <Card contentStyle={styles.card}>
        <TouchRow
          title={title}
          showNext={false}
          end={<Switch value={needPasswordValidation} disabled={isBusy} onSwitchChange={turn} aria-label={title} />}
        />
      </Card>
      {record.hasFailed && <LoadProblem onRetry={() => void record.reload()} />}
    </View>
  );
}

const styles = myStyleSheet.create({
  block: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  caption: { fontSize: themeV1.sFontSize, lineHeight: 18, color: themeV1.fontSecondary },
  card: { paddingVertical: 0 },
});
