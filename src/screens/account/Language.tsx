import { useNavigation } from '@react-navigation/native';
import { changeLanguage } from '@/components/pickers/changeLanguage';
import { LanguageList } from '@/components/pickers/LanguageList';
import { useSubmit } from '@/core/fetch/useSubmit';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { useStore } from '@/core/store/store';
import { showNotice } from '@/platform/notices';
import type { LanguageOption } from '@/theme/editionTheme';

/** Chooses the language of the client. */
export default function Language() {
  const navigation = useNavigation();
  const locale = useStore(({ app }) => app.locale);
  const [, run] = useSubmit();
  const choose = async (language: LanguageOption) => {
    if (language.value === locale) return;
    const isChanged = await run(async () => {
      try {
        await changeLanguage(language);
      } catch (failure) {
        showNotice(i18nFormat('base.nework_error'));
        throw failure;
      }
    });
    if (isChanged) navigation.goBack();
  };

  return <LanguageList isChosen={({ value }) => value === locale} onChoose={(language) => void choose(language)} />;
}
