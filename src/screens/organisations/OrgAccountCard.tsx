import { useState } from 'react';
import { Text, View } from 'react-native';
import { deleteOrgAccount, getOrgDetail, type OrgAccountRow, resetOrgAccountPwd } from '@/api/orgApi';
import { removeOnce } from '@/api/removeOnce';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { ViewWithRoleControl } from '@/components/role/ViewWithRoleControl';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import type { TextKey } from '@/i18n/dictionary';
import { ink } from '@/theme/ink';
import { AddIcon, OrgCard } from './OrgCard';
import { accountActions } from './orgRights';

interface OrgAccountCardProps {
  orgId: string;
  isOwn: boolean;
  accounts: readonly OrgAccountRow[];
  /** Asks for the accounts anew. */
  reload: () => unknown;
}

interface Question {
  about: 'reset' | 'delete';
  account: OrgAccountRow;
}

const icons = {
  edit: { name: 'bianji', label: 'orgDetail.editBtnName' },
  reset: { name: 'icon_app_lock_22', label: 'org.resetPwd' },
  delete: { name: 'icon_app_delete_24', label: 'base.del' },
} as const satisfies Record<string, { name: string; label: TextKey }>;

/** The people of an organisation who can log in. */
export function OrgAccountCard({ orgId, isOwn, accounts, reload }: OrgAccountCardProps) {
  const { t } = useI18nFormat();
  const user = useStore(({ app }) => app.appUserInfo);
  const [question, setQuestion] = useState<Question>();
  const [isBusy, run] = useSubmit();
  const close = () => setQuestion(undefined);
  // Somebody who is gone is no question any more.
  const about = accounts.some(({ id }) => id === question?.account.id) && question?.about;

  const remove = (accountId: string) =>
    removeOnce(
      accountId,
      () => deleteOrgAccount({ orgId, accountId }),
      async () => !!(await getOrgDetail(orgId)).orgAccountList?.some(({ id }) => id === accountId),
    ).finally(() => void reload());

  const act = ({ about, account }: Question) =>
    run(async () => {
      if (about === 'reset') await resetOrgAccountPwd(account.email);
      else await remove(account.id);
      const title = t(about === 'reset' ? 'base.resetSuccess' : 'orgDetail.deleteSuccess');
      showToast({ title, type: 'success', duration: 2000 });
      close();
    });
  const dialog = {
    title: t('base.tip'),
    // One name among many.
    about: [question?.account.name, question?.account.email].filter(Boolean).join('\n'),
    confirmBtnDisabled: isBusy,
    cancel: close,
    confirm: () => question && void act(question),
  };

  return (
    <OrgCard
      title={t('orgDetail.internalAccounts')}
      end={
        <AddIcon
          action="org_now_inneraccount_edit"
          label={t('account.new')}
          onPress={() => navigate('account/new', { orgId })}
        />
      }
    >
      {accounts.map((account) => (
        <View key={account.id} style={styles.row}>
          <View style={styles.texts}>
            <Text style={styles.name}>{account.name}</Text>
            <Text style={styles.email}>{account.email}</Text>
            <Text style={styles.role}>{account.userRoleDesc}</Text>
          </View>
          <ViewWithRoleControl action="org_now_inneraccount_edit" style={styles.actions}>
            {accountActions(user, isOwn, account).map((action) => (
              <CustomIcon
                key={action}
                name={icons[action].name}
                size={20}
                color={ink.normal}
                aria-label={`${t(icons[action].label)}: ${account.name || account.email}`}
                onPress={() =>
                  action === 'edit'
                    ? navigate('account/new', { orgId, accountId: account.id })
                    : setQuestion({ about: action, account })
                }
              />
            ))}
          </ViewWithRoleControl>
        </View>
      ))}
      <ConfirmModal {...dialog} visible={about === 'reset'} content={t('org.resetPwdTip')} />
      <ConfirmModal {...dialog} visible={about === 'delete'} content={t('deleteComponyTip.deleteTip')} isSensitive />
    </OrgCard>
  );
}

const styles = myStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: ink.line,
  },
  texts: { flex: 1, alignItems: 'flex-start' },
  name: { fontSize: 14, lineHeight: 20, color: ink.strong },
  email: { fontSize: 12, lineHeight: 18, color: ink.normal },
  role: {
    marginTop: 4,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: ink.disabled,
    fontSize: 12,
    lineHeight: 18,
    color: ink.normal,
  },
  actions: { flexDirection: 'row', gap: 24 },
});
