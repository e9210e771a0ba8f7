import { HistoryView } from './HistoryView';
import { generatorSource } from './historySources';

const sourceOf = () => generatorSource;

/** What a diesel generator has recorded. */
export default function GeneratorHistory() {
  return <HistoryView sourceOf={sourceOf} />;
}
