import { useRoute } from '@react-navigation/native';
import { useResult } from '@/core/navigation/answers';
import type { OptionItem } from '@/core/store/types';

/** For a page that chooses the value of a field: the present choice, which the form sends under the field's name, and the way back. */
export function usePicker<Answer extends OptionItem>(field: string) {
  const params = useRoute().params as Record<string, Partial<OptionItem> | undefined> | undefined;
  return { present: params?.[field], give: useResult<Answer>() };
}
