import { useSerialNeeded } from '@/components/documents/useSerialNeeded';
import { usePageParams } from '@/core/navigation/usePageParams';
import { SettingDocument } from './SettingDocument';

/** The settings of the device that was chosen. */
export default function ExportSettingDocV1() {
  const { deviceSn = '' } = usePageParams('pages/controller/exportSettingDoc');
  useSerialNeeded(deviceSn);
  return !!deviceSn && <SettingDocument deviceSn={deviceSn} />;
}
