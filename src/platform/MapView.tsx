import { useEffect, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { MapCanvas } from './MapCanvas';
import type { MapContent } from './MapView.types';
import { loadMapStyle, type MapStyle } from './mapStyle';
import { Note } from './Note';

interface MapViewProps extends MapContent {
  /** Code of the language for the place names. */
  language: string;
  /** Stands in place of a map that did not load, with a button that tries again. */
  problem: { text: string; retry: string };
  style?: StyleProp<ViewStyle>;
}

/** Only for builds that have a map service: `hasMap` tells. */
export function MapView({ language, problem, style, ...content }: MapViewProps) {
  const [mapStyle, setMapStyle] = useState<MapStyle | 'problem'>();
  const isLoading = !mapStyle;

  useEffect(() => {
    if (!isLoading) return;
    let isGone = false;
    loadMapStyle(language)
      .then((loaded) => !isGone && setMapStyle(loaded))
      .catch(() => !isGone && setMapStyle('problem'));
    return () => {
      isGone = true;
    };
  }, [isLoading, language]);

  return (
    <View style={[styles.map, style]}>
      {isLoading && <ActivityIndicator aria-hidden style={StyleSheet.absoluteFill} />}
      {mapStyle === 'problem' && (
        <Note text={problem.text} action={{ text: problem.retry, onPress: () => setMapStyle(undefined) }} />
      )}
      {mapStyle && mapStyle !== 'problem' && (
        <MapCanvas {...content} mapStyle={mapStyle} onProblem={() => setMapStyle('problem')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1, backgroundColor: '#F3F5F7' },
});
