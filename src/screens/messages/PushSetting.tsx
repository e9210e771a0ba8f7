import { UserType } from '@/api/apiConstants';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useStore } from '@/core/store/store';
import { ChoiceRow } from './ChoiceRow';
import { PushForm } from './PushForm';
import { PushColumns } from './warnPushEnums';

const initial = {
  enableSubscribeWarn: false,
  pushTo: '2,3',
  warnLanguage: 'en',
  warnLevel: '',
  emailPushType: 'NOT_PUSH',
  systemMessagePushType: 'NOT_PUSH',
};

/** How alarms reach the user: by e-mail and in the message centre. */
export default function PushSetting() {
  const { t } = useI18nFormat();
  const isOwner = useStore(({ app }) => app.appUserInfo.userType) === UserType.owner;
  // Owners follow no stations.
  const options = PushColumns.filter(({ key }) => !isOwner || key !== 'ONLY_FOLLOWED');
  return (
    <PushForm initial={initial}>
      {({ emailPushType, systemMessagePushType }, change) => (
        <>
          <ChoiceRow
            title={t('mail.push')}
            options={options}
            value={emailPushType}
            onChange={(scope) => change({ emailPushType: scope })}
          />
          <ChoiceRow
            title={t('message.center.push')}
            options={options}
            value={systemMessagePushType}
            onChange={(scope) => change({ systemMessagePushType: scope })}
          />
        </>
      )}
    </PushForm>
  );
}
