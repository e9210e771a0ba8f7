import { OptionPage } from '@/components/pickers/OptionPage';
import { usePicker } from '@/components/pickers/usePicker';
import { useStore } from '@/core/store/store';

/** Chooses a country. */
export default function CountrySelect() {
  const { present, give } = usePicker('region');
  const items = useStore(({ common }) => common.countryList);
  return (
    <OptionPage
      items={items}
      isChosen={({ text }) => text === present?.text}
      onChoose={({ text, value }) => give({ text, value })}
    />
  );
}
