/*
 * Reads and writes device fields by name over TCP or Bluetooth and prints the outcome as text. A
 * link button has to come first, since it starts the session that later reads and writes rely on.
 * Every button goes through run, which puts result or error into the one answer.
 */
import { useState } from 'react';
import { Text, TextInput } from 'react-native';
import { Button } from '@/components/kit/Button';
import { connectAndBound, type FoundDevice, scanDevices, stopScan } from '@/device/link/bleClient';
import { directSession } from '@/device/link/directSession';
import { readFields, writeFields } from '@/device/link/fields';
import { Example, Examples } from '../Examples';

/** Finds the first device in the air and connects to it. */
function connectBluetooth(): Promise<string> {
  return new Promise((resolve, reject) => {
    // add works as an updater: it takes the list so far and returns the new one, so an empty list
    // leaves just what this report brings. While that is nothing, the promise stays pending.
    scanDevices((add) => {
      const [device] = add([]) as FoundDevice[];
      if (!device) return;
      const begin = () => {
        directSession.start('bluetooth');
        resolve(`connected to ${device.name}`);
      };
      // Connecting waits until the scan has stopped, and begin starts the session before
      // resolving, so the answer appears only once the link can be used.
      stopScan(() => connectAndBound(device, begin, reject));
    });
  });
}

/** Reads and writes named fields of the simulated inverter, over both links. */
export function DeviceLink() {
  const [names, setNames] = useState('SN, firmwareVersion, upPowerPct');
  const [change, setChange] = useState('upPowerPct=80');
  const [answer, setAnswer] = useState('');

  // Takes a function instead of a promise, so the '…' is set before the work begins. Text results
  // appear in quotes because of JSON.stringify.
  const run = (action: () => Promise<unknown>) => {
    setAnswer('…');
    action().then(
      (result) => setAnswer(JSON.stringify(result, null, 1)),
      (error) => setAnswer(String(error)),
    );
  };
  const connectTcp = async () => {
    directSession.start('tcp');
    return 'TCP';
  };
  const write = () => {
    // 'upPowerPct=80' becomes the name 'upPowerPct' and the value '80', which stays a string.
    const [name, value] = change.split('=').map((part) => part.trim());
    return writeFields({ [name]: value });
  };

  return (
    <Examples>
      <Example title="link">
        <Button title="Use TCP" onPress={() => run(connectTcp)} />
        <Button title="Use Bluetooth" onPress={() => run(connectBluetooth)} />
      </Example>
      <Example title="read">
        <TextInput aria-label="Fields to read" value={names} onChangeText={setNames} />
        <Button
          preQuickClick={false}
          title="Read"
          onPress={() => run(() => readFields(names.split(',').map((name) => name.trim())))}
        />
      </Example>
      <Example title="write a raw register value">
        <TextInput aria-label="Field and value" value={change} onChangeText={setChange} />
        <Button preQuickClick={false} title="Write" onPress={() => run(write)} />
      </Example>
      <Text role="status" aria-label="Answer">
        {answer}
      </Text>
    </Examples>
  );
}
