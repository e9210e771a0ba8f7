import { ActivityIndicator } from 'react-native';
import { useAccent } from '@/components/kit/accent';
import { OptionPage } from '@/components/pickers/OptionPage';
import { StateView } from '@/components/state/StateView';
import type { Fetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { IdV1 } from '@/core/navigation/params/v1/records';
import type { ChoiceV1 } from '@/v1/api/systemApiV1';

interface ChoiceListProps {
  of: Fetched<ChoiceV1[]>;
  /** The id of what is chosen now. */
  present?: IdV1;
  /** The id of what is being saved. */
  saving?: IdV1;
  onChoose: (choice: ChoiceV1) => void;
}

/** One of a list of the server's, found by its name. */
export const ChoiceList = ({ of, present, saving, onChoose }: ChoiceListProps) => (
  <StateView of={of}>
    {(list) => (
      <OptionPage
        items={list.map(({ id, name }) => ({ value: String(id), text: name, id }))}
        isChosen={({ value }) => value === String(present)}
        onChoose={({ id, text }) => onChoose({ id, name: text })}
        onRefresh={of.reload}
        endOf={({ id }) => id === saving && <Saving />}
      />
    )}
  </StateView>
);

function Saving() {
  const { t } = useI18nFormat();
  const { buttonColor } = useAccent();
  return <ActivityIndicator color={buttonColor} aria-label={t('base.loading')} />;
}
