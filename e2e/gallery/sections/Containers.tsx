/*
 * Shows cards, search field, step bar, empty state, loading layers and mask, each in the variants
 * its props allow here. The only state is the search text; everything else is fixed. Presses on
 * the card and on the button of the empty state end in the same toast.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Card, Empty, Mask, Search, Step, Switch } from '@/components/kit/commonComponents';
import { LoadingAnimation } from '@/components/kit/LoadingAnimation';
import { LoadingOverlay } from '@/components/kit/LoadingOverlay';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import { Example, Examples } from '../Examples';

export function Containers() {
  const { t } = useI18nFormat();
  // Search is controlled: it shows this text and reports changes through setText, so without the
  // pair typing would not stick.
  const [text, setText] = useState('');
  const press = () => showToast('onPress');
  // One element used in four cards. React makes a separate instance at each place, so sharing it
  // is fine as long as it holds nothing of its own to tell apart.
  const content = <Text>{t('base.overviewMonitor')}</Text>;

  return (
    <Examples>
      <Example title="Card: plain, pressable with a control of its own, gradient frame, no shadow">
        <Card>{content}</Card>
        <Card onPress={press} contentStyle={styles.pair}>
          {content}
          <Switch aria-label="off" disabled />
        </Card>
        <Card isGradient contentStyle={{ padding: 0 }}>
          <View style={{ padding: 16 }}>{content}</View>
        </Card>
        <Card noShadow>{content}</Card>
      </Example>
      <Example title="Search">
        <View style={{ flexDirection: 'row' }}>
          <Search value={text} onChange={setText} backgroundColor="#ffffff" />
        </View>
      </Example>
      <Example title="Step">
        <Step stepNum={4} current={2} />
      </Example>
      <Example title="Empty: in a card with a button, plain">
        <Empty isCard buttonText={t('base.add')} onPress={press} style={{ margin: 0 }} />
        <Empty />
      </Example>
      <Example title="LoadingAnimation and LoadingOverlay as layers">
        <View style={styles.pair}>
          <LoadingAnimation loadStyle={{ width: 20, height: 20 }} />
          <View style={styles.box}>
            <LoadingOverlay maskStyle={{ padding: 0 }} />
          </View>
          <View style={styles.box}>
            <LoadingOverlay maskStyle={{ padding: 0 }} isMaskPop loadColor={[1, 1, 1, 1]} />
          </View>
        </View>
      </Example>
      <Example title="Mask">
        <View style={{ height: 180 }}>
          <Mask netInfoError />
        </View>
      </Example>
    </Examples>
  );
}

/**
 * The box is the parent of a loading overlay. Views are positioned relative by default, so a layer
 * that fills its parent absolutely stays within these 80 by 80 points and leaves the rest of the
 * page free.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  box: { width: 80, height: 80, backgroundColor: '#ffffff' },
});
