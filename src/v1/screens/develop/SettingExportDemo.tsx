import { SettingDocument } from '../documents/SettingDocument';

/** For developers: the settings of a device that is always there, or of another. */
export default function SettingExportDemo({ deviceSn = '9447608823651470' }) {
  return <SettingDocument deviceSn={deviceSn} />;
}
