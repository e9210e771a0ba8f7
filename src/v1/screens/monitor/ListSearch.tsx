import { type ComponentProps, useState } from 'react';
import { HeaderSearch } from '@/v1/filter/HeaderSearch';

interface ListSearchProps extends Omit<ComponentProps<typeof HeaderSearch>, 'value' | 'onChange' | 'onSearch'> {
  /** What is in the box at first. */
  start: string;
  onChange: (text: string) => void;
  onSearch: (text: string) => void;
}

/** Holds what is typed: by way of the page's header options it would reach the box too late. An emptied box searches. */
export function ListSearch({ start, onChange, onSearch, ...others }: ListSearchProps) {
  const [text, setText] = useState(start);
  const change = (next: string) => {
    setText(next);
    onChange(next);
    if (!next) onSearch(next);
  };
  return <HeaderSearch {...others} value={text} onChange={change} onSearch={() => onSearch(text.trim())} />;
}
