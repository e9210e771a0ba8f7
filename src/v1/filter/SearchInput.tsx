import { type ComponentProps, useState } from 'react';
import type { FilterChoiceV1, FilterGroupV1 } from '@/core/navigation/params/v1/records';
import { Drawer } from '../kit/Drawer';
import { FilterGroups } from './FilterGroups';
import { HeaderSearch } from './HeaderSearch';

interface SearchInputProps extends Omit<ComponentProps<typeof HeaderSearch>, 'isFiltered' | 'openFilter'> {
  groups: readonly FilterGroupV1[];
  choice: FilterChoiceV1;
  onChoose: (choice: FilterChoiceV1) => void;
}

/** A search box whose filters lie in a drawer at its side. */
export function SearchInput({ groups, choice, onChoose, ...search }: SearchInputProps) {
  const [isOpen, setOpen] = useState(false);
  const end = (next: FilterChoiceV1) => {
    setOpen(false);
    onChoose(next);
  };
  return (
    <>
      <HeaderSearch
        {...search}
        isFiltered={Object.values(choice).some((value) => String(value ?? ''))}
        openFilter={() => setOpen(true)}
      />
      <Drawer isShow={isOpen} width={300} onBackdropPress={() => setOpen(false)}>
        <FilterGroups groups={groups} choice={choice} onEnd={end} />
      </Drawer>
    </>
  );
}
