import type { DeviceRecordV1 } from '@/core/navigation/params/v1/records';
import { navigate } from '@/core/navigation/rootNavigation';
import { store } from '@/core/store/store';
import type { SysUserVO } from '../api/types';

/** The parameters of a device, or first what the user has to read or enter before. Who may go there, may change them. */
export function openParameters(device: DeviceRecordV1): void {
  const { noLongerRemind, needPasswordValidation, roleId }: SysUserVO = store.getState().commonV1.userInfo;
  const params = { deviceInfo: { ...device, deviceId: device.id }, isEditable: true };
  if (!noLongerRemind) navigate('/pages/controller/statement', params);
  else if (needPasswordValidation && roleId !== '401') navigate('/pages/controller/passwordValid', params);
  else navigate('/pages/controller/index', params);
}
