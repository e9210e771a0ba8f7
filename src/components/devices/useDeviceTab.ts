import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useTabHeader } from '@/components/header/useTabHeader';
import { selectedDevice } from '@/core/session/sessionGlobals';

/** The device that a later tab of its pages tells of. The header names it, and its arrow leads out of all the tabs. */
export function useDeviceTab() {
  const navigation = useNavigation();
  const [device, setDevice] = useState(() => ({ ...selectedDevice }));
  useFocusEffect(useCallback(() => setDevice({ ...selectedDevice }), []));
  useTabHeader({ title: device.name, onBack: useCallback(() => navigation.getParent()?.goBack(), [navigation]) });
  return device;
}
