import { useHeader } from '@/components/header/useHeader';
import { useResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { FilterGroups } from '@/v1/filter/FilterGroups';
import { refusal } from '@/v1/filter/filterChoice';

/** The filters of a list, which get what they offer from the page that opens them. */
export default function FilterPage() {
  const { dataSource, defaultSelectIds, title, ...limits } = usePageParams('/pages/filter/index');
  const answer = useResult('/pages/filter/index');
  useHeader({ title });
  return (
    <FilterGroups
      groups={dataSource}
      choice={defaultSelectIds}
      refuse={(choice, item) => refusal(dataSource, choice, item, limits)}
      onEnd={(selectIds, isReset) => answer({ selectIds, isReset })}
    />
  );
}
