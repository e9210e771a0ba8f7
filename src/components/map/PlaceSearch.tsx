import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, Text, View } from 'react-native';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { useAccent } from '../kit/accent';
import { PressArea } from '../kit/PressArea';
import { Search } from '../kit/Search';
import { StateView } from '../state/StateView';
import { geocoding, type Place } from './geocoding';

const PAUSE = 500;

/** Finds places by name. What was found lies over the map beneath. */
export function PlaceSearch({ onChoose }: { onChoose: (place: Place) => void }) {
  const { t, i18n } = useI18nFormat();
  const { buttonColor } = useAccent();
  const { language } = i18n;
  const [typed, setTyped] = useState('');
  const [name, setName] = useState('');
  const wanted = typed.trim();
  const found = useFetched(name || null, () => geocoding(name, { language }), { asksOnce: true });
  const isSearching = wanted !== '' && (wanted !== name || found.isAsking);

  useEffect(() => {
    const timer = setTimeout(() => setName(wanted), wanted ? PAUSE : 0);
    return () => clearTimeout(timer);
  }, [wanted]);

  return (
    <View style={styles.card}>
      <View style={styles.search}>
        <Search
          value={typed}
          onChange={setTyped}
          rightIcon={isSearching ? <ActivityIndicator color={buttonColor} aria-hidden /> : undefined}
        />
      </View>
      {wanted !== '' && name !== '' && found.state !== 'loading' && (
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.results}>
          <StateView of={found} isCard empty={<Text style={styles.nothing}>{t('base.nothingFound')}</Text>}>
            {(places) =>
              places.map((place) => (
                <PressArea
                  key={place.id}
                  shade="area"
                  onPress={() => {
                    setTyped('');
                    onChoose(place);
                  }}
                  style={styles.row}
                >
                  <Text style={styles.name}>{place.text}</Text>
                  <Text style={styles.more}>{place.place_name}</Text>
                </PressArea>
              ))
            }
          </StateView>
        </ScrollView>
      )}
    </View>
  );
}

const styles = myStyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: ink.paper, boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)' },
  search: { height: 56, padding: 8 },
  results: { maxHeight: 300, borderTopWidth: 1, borderColor: ink.line },
  row: { minHeight: 52, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 16 },
  name: { fontSize: 14, lineHeight: 20, color: ink.strong },
  more: { fontSize: 12, lineHeight: 18, color: ink.hint },
  nothing: { padding: 16, fontSize: 14, lineHeight: 20, color: ink.hint, textAlign: 'center' },
});
