import { useNavigation } from '@react-navigation/native';
import { changeLanguage } from '@/components/pickers/changeLanguage';
import { LanguageList } from '@/components/pickers/LanguageList';
import { useSubmit } from '@/core/fetch/useSubmit';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { useResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { store, useStore } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';
import type { LanguageOption } from '@/theme/editionTheme';
import { languageListV1 } from '../../brand/languageListV1';
import { commonV1Thunks } from '../../core/commonV1Thunks';

/** Changes the language of both interfaces or, opened with one, only lets the user choose another for the page that asked. */
export default function LanguageSettings() {
  const navigation = useNavigation();
  const { language } = usePageParams('/pages/settings/languageSetting');
  const answer = useResult('/pages/settings/languageSetting');
  const locale = useStore(({ app }) => app.locale);
  const [, run] = useSubmit();
  const present = language || locale;

  const change = async (option: LanguageOption) => {
    const isChanged = await run(async () => {
      await changeLanguage(option).catch((failure) => {
        showToast(i18nFormat('base.nework_error'));
        throw failure;
      });
      await store.dispatch(commonV1Thunks.changeLanguage(option.value));
    });
    if (isChanged) navigation.goBack();
  };
  const choose = (option: LanguageOption) => {
    if (language) answer({ locale: option.value });
    else if (option.value === present) navigation.goBack();
    else void change(option);
  };

  return <LanguageList languages={languageListV1} isChosen={({ value }) => value === present} onChoose={choose} />;
}
