import { StackActions, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { Text, View } from 'react-native';
import { UserType } from '@/api/apiConstants';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { TouchText } from '@/components/kit/TouchText';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { updateStationList } from '@/core/store/slices/commonSlice';
import { updateOwnerSelectStation } from '@/core/store/slices/userSlice';
import { useStore, useStoreDispatch } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { linkColor } from '@/theme/linkColor';
import { StationCreatedPicture } from '../pictures/StationCreatedPicture';

/** Follows a new station: its devices can be added now or later. */
export default function SiteAddSuccess() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const dispatch = useStoreDispatch();
  const { stationId, stationName } = usePageParams('/station/success');
  const isOwner = useStore(({ app }) => app.appUserInfo.userType) === UserType.owner;

  /** An owner's pages show the new station from now on. */
  const select = useCallback(() => {
    if (!isOwner) return;
    dispatch(updateOwnerSelectStation({ id: stationId, name: stationName }));
    dispatch(updateStationList(true));
  }, [isOwner, stationId, stationName, dispatch]);
  useEffect(select, [select]);

  const addDevices = () => {
    select();
    const from = isOwner ? 'owner/device' : '/distributor/station/devices';
    navigate('/station/device/scanCaptureRods', { stationId, deviceNum: 0, from });
  };

  const skip = () => {
    select();
    if (isOwner) navigate('owner', { screen: 'owner', params: { screen: 'owner/overview' } });
    else navigation.dispatch(StackActions.pop(2));
  };

  return (
    <Card containerStyle={styles.card} contentStyle={styles.content}>
      <StationCreatedPicture />
      <Text role="heading" style={styles.title}>
        {t('overView.addSuccess')}
      </Text>
      <Button title={t('overView.addEquipment')} onPress={addDevices} containerStyle={styles.button} />
      <View style={styles.later}>
        <Text style={styles.hint}>{t('overView.addEquipTips')}</Text>
        <TouchText text={t('base.skip')} size={14} color={linkColor} onPress={skip} />
      </View>
    </Card>
  );
}

const styles = myStyleSheet.create({
  card: { flex: 1, margin: 16 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: ink.strong, textAlign: 'center' },
  button: { alignSelf: 'stretch' },
  later: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', columnGap: 8 },
  hint: { fontSize: 14, lineHeight: 20, color: ink.hint, textAlign: 'center' },
});
