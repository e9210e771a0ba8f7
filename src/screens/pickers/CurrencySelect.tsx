import { useStore } from '@/core/store/store';
import { OptionPage } from './OptionPage';
import { usePicker } from './usePicker';

/** Chooses a currency. */
export default function CurrencySelect() {
  const { present, give } = usePicker('currency');
  const items = useStore(({ common }) => common.currencyList);
  return (
    <OptionPage
      items={items}
      lines={2}
      isChosen={({ value }) => value === String(present?.value)}
      onChoose={({ text, value }) => give({ text, value })}
    />
  );
}
