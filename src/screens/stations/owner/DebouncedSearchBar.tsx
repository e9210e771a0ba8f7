import { useEffect, useEffectEvent, useState } from 'react';
import { useChange } from '@/components/filters/useChange';
import { SearchField } from '@/components/kit/SearchField';

interface DebouncedSearchBarProps {
  placeholder?: string;
  /** Each new text that is not empty is put into the field. */
  defaultValue?: string;
  onChange?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
}

const PAUSE = 500;

/** A search field that tells its text when the user has stopped typing. */
export function DebouncedSearchBar({
  placeholder,
  defaultValue = '',
  onChange,
  onFocus,
  onBlur,
}: DebouncedSearchBarProps) {
  const [text, setText] = useState(defaultValue);
  const tell = useEffectEvent((changed: string) => onChange?.(changed));
  useChange(defaultValue, () => defaultValue && setText(defaultValue));

  useEffect(() => {
    const timer = setTimeout(() => tell(text), PAUSE);
    return () => clearTimeout(timer);
  }, [text]);

  return <SearchField value={text} onChange={setText} placeholder={placeholder} onFocus={onFocus} onBlur={onBlur} />;
}
