import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { CodeScanner } from '@/components/scanner/CodeScanner';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate, replacePage } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { getScanSnType } from '@/device/identity/deviceSnRules';
import { ink } from '@/theme/ink';
import { splitCode } from './splitCode';
import { tellUnsupported } from './tellUnsupported';

/** Reads the serial number by which a device is looked for among those nearby. */
export default function ScanDeviceForFilter() {
  const { t } = useI18nFormat();

  const judge = (text: string) => {
    const { sn } = splitCode(text);
    const kind = getScanSnType(sn);
    if (kind === 'INVERTER' || kind === 'SECOND_INVERTER') {
      replacePage('/directConnection/bleConnectionSearch', { snForSearch: sn });
    } else {
      tellUnsupported();
      navigate('/directConnection/bleConnection');
    }
    return true;
  };

  return (
    <CodeScanner onCode={judge} tips={[t('addDevice.scanQrCode')]}>
      <PressArea hitSlop={3} onPress={() => replacePage('/directConnection/bleConnectionSearch')} style={styles.typing}>
        <Text style={styles.text}>{t('directConnection.EnterSN')}</Text>
        <View>
          <CustomIcon name="icon_app_arrow-right_16" size={16} color={ink.paper} />
        </View>
      </PressArea>
    </CodeScanner>
  );
}

const styles = myStyleSheet.create({
  typing: {
    alignSelf: 'center',
    minWidth: 240,
    minHeight: 38,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 19,
    backgroundColor: ink.shade,
    outlineColor: ink.paper,
  },
  text: { fontSize: 14, lineHeight: 20, color: ink.paper },
});
