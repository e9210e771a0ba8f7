import { PopupSelect } from '@/components/forms/PopupSelect';
import { TouchRow } from '@/components/kit/TouchRow';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { PushOption } from './warnPushEnums';

interface ChoiceRowProps {
  title: string;
  options: readonly PushOption[];
  /** The keys of the chosen ones, joined by commas in the order in which they were chosen. */
  value?: string | null;
  isMulti?: boolean;
  onChange: (value: string) => void;
}

/** What is chosen of a few options, at least one; a press opens them. */
export function ChoiceRow({ title, options, value, isMulti = false, onChange }: ChoiceRowProps) {
  const { t } = useI18nFormat();
  const items = options.map(({ key, title: name, value: level }) => ({
    key,
    header: t(name),
    icon: !!level,
    value: level,
  }));
  const chosen = String(value ?? '')
    .split(',')
    .flatMap((key) => items.find((item) => item.key === key) ?? []);
  return (
    <PopupSelect
      title={title}
      options={items}
      value={chosen}
      minCount={1}
      maxCount={isMulti ? options.length : 1}
      onChange={(keys) => onChange(keys.map(({ key }) => key).join(','))}
    >
      <TouchRow title={title} value={chosen.map(({ header }) => header).join(', ')} borderTop />
    </PopupSelect>
  );
}
