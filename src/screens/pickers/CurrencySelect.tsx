import { OptionPage } from '@/components/pickers/OptionPage';
import { usePicker } from '@/components/pickers/usePicker';
import { useStore } from '@/core/store/store';

/** Chooses a currency. */
export default function CurrencySelect() {
  const { present, give } = usePicker('currency');
  const items = useStore(({ common }) => common.currencyList);
  return (
    <OptionPage
      items={items}
      isChosen={({ value }) => value === String(present?.value)}
      onChoose={({ text, value }) => give({ text, value })}
    />
  );
}
