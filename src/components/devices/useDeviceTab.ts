import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useTabHeader } from '@/components/header/useTabHeader';
import { selectedDevice } from '@/core/session/sessionGlobals';

/**
 * The device that a tab of its pages tells of. The header names it, and its arrow leads out of all the tabs. The first tab
 * keeps the device with which it was opened, and the later ones follow it.
 */
export function useDeviceTab({ isFirst = false } = {}) {
  const navigation = useNavigation();
  const [opened] = useState(() => ({ ...selectedDevice }));
  const [device, setDevice] = useState(opened);
  useFocusEffect(
    useCallback(() => {
      // Another device, opened from here, may have taken its place.
      if (isFirst) Object.assign(selectedDevice, opened);
      setDevice({ ...selectedDevice });
    }, [isFirst, opened]),
  );
  useTabHeader({
    title: device.name || device.sn,
    onBack: () => navigation.getParent()?.goBack(),
  });
  return device;
}
