import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, type TextInput, View } from 'react-native';
import { BluetoothProblem } from '@/components/bluetooth/BluetoothProblem';
import { BluetoothSign } from '@/components/bluetooth/BluetoothSign';
import { FoundDevices } from '@/components/bluetooth/FoundDevices';
import { SearchRadar } from '@/components/bluetooth/SearchRadar';
import { useBluetoothFinder } from '@/components/bluetooth/useBluetoothFinder';
import { SearchTextInput } from '@/components/filters/SearchTextInput';
import { usePageTitle } from '@/components/header/usePageTitle';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { Empty } from '@/components/kit/Empty';
import { LiveText } from '@/components/kit/LiveText';
import { LoadingOverlay } from '@/components/kit/LoadingOverlay';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { FoundDevice } from '@/device/link/bleClient';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

/** A device that turns up later is shown all the same. */
const searchTime = 5000;
/** So long the user may choose another device than the one that is connected by itself. */
const choiceTime = 5000;

/** Finds one device nearby by its serial number, typed or scanned. */
export default function BleConnectionSearch() {
  const { t } = useI18nFormat();
  const { snForSearch = '', sn } = usePageParams('/directConnection/bleConnectionSearch');
  const finder = useBluetoothFinder({ isLossTold: true });
  const [text, setText] = useState(snForSearch);
  // An object, so that the same number can be searched for again.
  const [wanted, want] = useState({ serial: snForSearch });
  const [isPatient, setPatient] = useState(true);
  const input = useRef<TextInput>(null);
  const device = finder.devices.find(({ name }) => name === wanted.serial);
  const { state } = finder.adapter;
  const isSearching = isPatient && !!wanted.serial;

  usePageTitle(t('login.searchDevice'));
  useEffect(() => {
    if (!wanted.serial) return;
    setPatient(true);
    const timer = setTimeout(() => setPatient(false), searchTime);
    return () => clearTimeout(timer);
  }, [wanted]);

  const search = () => {
    input.current?.blur();
    want({ serial: text });
  };

  const isFocused = useIsFocused();
  const [awaitedSerial, awaitSerial] = useState(sn);
  const awaited = isFocused ? finder.devices.find(({ name }) => name === awaitedSerial) : undefined;
  const connect = async (chosen: FoundDevice) => {
    awaitSerial(undefined);
    const outcome = await finder.connect(chosen);
    if (outcome === 'connected') navigate('/directConnection/userLogin', { from: 'bluetooth' });
  };
  const connectByItself = useEffectEvent(connect);
  useEffect(() => {
    if (!awaited) return;
    const timer = setTimeout(() => void connectByItself(awaited), choiceTime);
    return () => clearTimeout(timer);
  }, [awaited]);

  const absence = isSearching ? (
    <View style={styles.searching}>
      <SearchRadar>
        <BluetoothSign size={32} color={appTheme.buttonColor} />
      </SearchRadar>
      <LiveText role="status" style={styles.text}>
        {t('captureRods.continuingSearch')}
      </LiveText>
    </View>
  ) : (
    <Empty
      text={
        wanted.serial
          ? `${t('direct.noDevice')}\n${t('captureRods.bringPhoneCloseToDevice')}`
          : t('directConnection.EnterSN')
      }
    />
  );

  return (
    <View style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <SearchTextInput
            noIcon
            showClear
            searchInputRef={input}
            placeholder={t('directConnection.EnterSN')}
            value={text}
            onChangeText={setText}
            onSubmitEditing={search}
            autoCapitalize="characters"
            autoCorrect={false}
            returnKeyType="search"
            style={styles.box}
            inputStyle={styles.input}
            placeholderStyle={styles.placeholder}
          />
          <PressArea aria-label={t('login.searchDevice')} shade="icon" onPress={search} style={styles.button}>
            <CustomIcon name="icon_app_search_20" size={24} color={appTheme.buttonColor} />
          </PressArea>
        </View>
        <Card contentStyle={styles.card}>
          {state && state !== 'on' && <BluetoothProblem adapter={finder.adapter} />}
          {state === 'on' && (device ? <FoundDevices devices={[device]} onChoose={connect} /> : absence)}
        </Card>
        {finder.adapter.help}
      </ScrollView>
      {finder.isConnecting && <LoadingOverlay maskStyle={myStyleSheet.absoluteFillObject} />}
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  content: { gap: 16, padding: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  box: { flex: 1, backgroundColor: ink.paper },
  input: { paddingLeft: 12 },
  placeholder: { left: 12 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  card: { minHeight: 280, justifyContent: 'center' },
  searching: { alignItems: 'center', gap: 16 },
  text: { fontSize: 14, lineHeight: 20, color: ink.strong, textAlign: 'center' },
});
