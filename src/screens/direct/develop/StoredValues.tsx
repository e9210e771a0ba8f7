import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { StorageUtils } from '@/core/session/StorageUtils';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { createLog } from '@/platform/log';
import { withoutSecrets } from './withoutSecrets';

const log = createLog('StoredValues');

const logStorage = async () => {
  for (const entry of Object.entries((await StorageUtils.getAll()) ?? {})) {
    log.info(withoutSecrets(Object.fromEntries([entry])));
  }
};

const clearStorage = () => StorageUtils.clearAll().then(logStorage);

/** What the store and the key-value storage hold. */
export function StoredValues() {
  const app = useStore((state) => state.app);
  const [userInfo, setUserInfo] = useState<unknown>();
  useEffect(() => {
    StorageUtils.get('userInfo')
      .then(setUserInfo)
      .catch((problem) => log.warn('not read:', problem));
  }, []);

  return (
    <Card contentStyle={styles.card}>
      <Button title="StorageUtils.getAll()" onPress={() => void logStorage()} />
      <Button title="StorageUtils.clearAll()" onPress={() => void clearStorage()} />
      <Text>By Store:</Text>
      {Object.entries(app)
        .filter(([name]) => name !== 'token')
        .map(([name, value]) => (
          <Text key={name}>{`${name}: ${withoutSecrets(value)}`}</Text>
        ))}
      <Text>By Storage:</Text>
      <Text>{withoutSecrets(userInfo)}</Text>
    </Card>
  );
}

const styles = myStyleSheet.create({ card: { gap: 12 } });
