import { isCHARGING_STATION } from '@/device/identity/deviceSnRules';
import { HistoryView } from './HistoryView';
import { chargerSource, inverterSource } from './historySources';

const sourceOf = (sn: string) => (isCHARGING_STATION(sn) ? chargerSource : inverterSource);

/** What an inverter, a meter or a charger has recorded. */
export default function DeviceHistory() {
  return <HistoryView sourceOf={sourceOf} />;
}
