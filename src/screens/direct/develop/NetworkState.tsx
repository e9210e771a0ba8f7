import { useState } from 'react';
import { Text } from 'react-native';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { createLog } from '@/platform/log';
import { getNetwork } from '@/platform/network';
import type { Network } from '@/platform/network.types';
import { ink } from '@/theme/ink';

const log = createLog('NetworkState');

export function NetworkState() {
  const [network, setNetwork] = useState<Network>();
  const fetchNetwork = () =>
    getNetwork()
      .then(setNetwork)
      .catch((problem) => log.warn('not fetched:', problem));
  return (
    <Card contentStyle={styles.card}>
      <Text style={{ color: network?.isConnected ? ink.good : ink.error }}>{JSON.stringify(network ?? null)}</Text>
      <Button title="Fetch NetInfo" onPress={() => void fetchNetwork()} />
    </Card>
  );
}

const styles = myStyleSheet.create({ card: { gap: 12 } });
