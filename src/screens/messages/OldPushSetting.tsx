import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { ChoiceRow } from './ChoiceRow';
import { PushForm } from './PushForm';
import { PushColumns } from './warnPushEnums';

const initial = { enableSubscribeWarn: false, pushTo: '1,2', warnLanguage: 'en', warnLevel: '' };

/** The older form of the push settings, with one scope for all ways. */
export default function OldPushSetting() {
  const { t } = useI18nFormat();
  return (
    <PushForm initial={initial}>
      {({ pushTo }, change) => (
        <ChoiceRow
          title={t('notice.pushTo')}
          options={PushColumns}
          value={pushTo}
          isMulti
          onChange={(scopes) => change({ pushTo: scopes })}
        />
      )}
    </PushForm>
  );
}
