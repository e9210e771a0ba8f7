import { useNavigation } from '@react-navigation/native';
import { UpgradeOrdered } from '@/components/firmware/UpgradeOrdered';
import { useWayBack } from '@/components/header/useWayBack';
import { navigate, navigationRef } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';

/** Says that an upgrade goes on by itself, then returns to where it was started. */
export default function FirmwareUpdating() {
  const { routeName, sn, deviceName } = usePageParams('/screens/paramsController/firmwareUpdating');
  const navigation = useNavigation();
  useWayBack(false);

  const leave = () => {
    // Where the next page is opened anew, this one must not lie beneath it.
    if (navigation.canGoBack()) navigation.goBack();
    if (typeof routeName === 'string') navigationRef.navigate(routeName as string);
    else if (routeName) navigationRef.navigate(routeName.name as string, routeName.params);
    else if (sn) navigate('/screens/paramsController/deviceMaintain', { sn, deviceName });
  };
  return <UpgradeOrdered onEnd={leave} />;
}
