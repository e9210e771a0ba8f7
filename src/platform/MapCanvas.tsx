import { Camera, Map as MapLibre, Marker } from '@maplibre/maplibre-react-native';
import { StyleSheet } from 'react-native';

import type { MapCanvasProps } from './MapView.types';

export function MapCanvas({ center, zoom, marker, label, onPress, mapStyle, onProblem }: MapCanvasProps) {
  return (
    <MapLibre
      style={StyleSheet.absoluteFill}
      mapStyle={mapStyle}
      touchRotate={false}
      touchPitch={false}
      logo={false}
      scaleBar={false}
      compass={false}
      onPress={({ nativeEvent }) => onPress?.(nativeEvent.lngLat)}
      onDidFailLoadingMap={onProblem}
    >
      <Camera initialViewState={{ center, zoom }} center={center} zoom={zoom} duration={800} easing="ease" />
      {marker && (
        <Marker lngLat={center} anchor="bottom">
          {marker}
        </Marker>
      )}
      {label && (
        <Marker lngLat={center} anchor="top">
          {label}
        </Marker>
      )}
    </MapLibre>
  );
}
