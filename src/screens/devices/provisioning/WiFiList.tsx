import { NetworkList } from '@/components/datalogger/NetworkList';
import { useResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { readHeardNetworks } from '@/device/link/readHeardNetworks';

/** The Wi-Fi networks that the datalogger connected by Bluetooth hears. */
export default function WiFiList() {
  const params = usePageParams('/common/wifiList');
  const answer = useResult<string>();
  return <NetworkList read={(signal) => readHeardNetworks(params, signal)} onChoose={answer} />;
}
