import { LanguageList } from '@/components/pickers/LanguageList';
import { useResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import type { LanguageOption } from '@/theme/editionTheme';

/** Chooses the language of pushed alarms. */
export default function PushLanguageSelect() {
  const { language } = usePageParams('message/lanselect');
  const give = useResult<LanguageOption>();
  const isChosen = ({ value }: LanguageOption) => value === language.value;
  return <LanguageList isChosen={isChosen} onChoose={(chosen) => !isChosen(chosen) && give(chosen)} />;
}
