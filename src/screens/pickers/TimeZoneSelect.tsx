import { OptionPage } from '@/components/pickers/OptionPage';
import { usePicker } from '@/components/pickers/usePicker';
import { useStore } from '@/core/store/store';

/** Chooses a time zone. */
export default function TimeZoneSelect() {
  const { present, give } = usePicker('timeZone');
  const items = useStore(({ common }) => common.timeZoneList);
  return (
    <OptionPage
      items={items}
      isChosen={({ text }) => text === present?.text}
      onChoose={({ text, value }) => give({ text, value })}
    />
  );
}
