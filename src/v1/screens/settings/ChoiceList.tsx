import { OptionPage } from '@/components/pickers/OptionPage';
import { StateView } from '@/components/state/StateView';
import type { Fetched } from '@/core/fetch/useFetched';
import type { IdV1 } from '@/core/navigation/params/v1/records';
import type { ChoiceV1 } from '@/v1/api/systemApiV1';

interface ChoiceListProps {
  of: Fetched<ChoiceV1[]>;
  /** The id of what is chosen now. */
  present?: IdV1;
  onChoose: (choice: ChoiceV1) => void;
}

/** One of a list of the server's, found by its name. */
export const ChoiceList = ({ of, present, onChoose }: ChoiceListProps) => (
  <StateView of={of}>
    {(list) => (
      <OptionPage
        items={list.map(({ id, name }) => ({ value: String(id), text: name, id }))}
        lines={2}
        isChosen={({ value }) => value === String(present)}
        onChoose={({ id, text }) => onChoose({ id, name: text })}
        onRefresh={of.reload}
      />
    )}
  </StateView>
);
