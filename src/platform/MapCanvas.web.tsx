import 'maplibre-gl/dist/maplibre-gl.css';
import type { Map as MapLibre, StyleSpecification } from 'maplibre-gl';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LngLat, MapCanvasProps } from './MapView.types';

export function MapCanvas({ center, zoom, marker, label, onPress, mapStyle, onProblem }: MapCanvasProps) {
  const container = useRef<View>(null);
  const [map, setMap] = useState<MapLibre>();
  const press = useEffectEvent((point: LngLat) => onPress?.(point));
  const tellProblem = useEffectEvent(onProblem);
  const start = useEffectEvent(() => ({ center, zoom }));
  const [longitude, latitude] = center;

  useEffect(() => {
    let created: MapLibre | undefined;
    let isGone = false;

    import('maplibre-gl')
      .then((library) => {
        if (isGone) return;
        created = new library.Map({
          ...start(),
          container: container.current as unknown as HTMLElement,
          style: mapStyle as StyleSpecification,
          attributionControl: { compact: true },
          dragRotate: false,
          touchPitch: false,
        });
        created.touchZoomRotate.disableRotation();
        created.keyboard.disableRotation();
        // Untold, the library writes addresses that hold the access token to the console.
        created.on('error', () => {});
        created.on('click', ({ lngLat }) => press(lngLat.wrap().toArray()));
        setMap(created);
      })
      .catch(() => !isGone && tellProblem());

    return () => {
      isGone = true;
      setMap(undefined);
      created?.remove();
    };
  }, [mapStyle]);

  useEffect(() => {
    map?.easeTo({ center: [longitude, latitude], zoom: zoom ?? map.getZoom(), duration: 800 });
  }, [map, longitude, latitude, zoom]);

  return (
    <>
      <View ref={container} style={styles.map} />
      {map && (
        <Pinned map={map} point={center}>
          <View style={[styles.row, styles.above]}>{marker}</View>
          <View style={styles.row}>{label}</View>
        </Pinned>
      )}
    </>
  );
}

/** Keeps its content at a point of the map while that moves. */
function Pinned({
  map,
  point: [longitude, latitude],
  children,
}: {
  map: MapLibre;
  point: LngLat;
  children: ReactNode;
}) {
  const place = useRef<View>(null);

  useEffect(() => {
    const follow = () => {
      const { x, y } = map.project([longitude, latitude]);
      (place.current as unknown as HTMLElement).style.transform = `translate(${x}px, ${y}px)`;
    };
    follow();
    map.on('move', follow);
    return () => {
      map.off('move', follow);
    };
  }, [map, longitude, latitude]);

  return (
    <View ref={place} style={styles.point}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  // As wide as the map, so that its content may be, with the middle of its upper edge at the point.
  point: { position: 'absolute', top: 0, left: '-50%', width: '100%', height: 0, pointerEvents: 'none' },
  row: { position: 'absolute', width: '100%', alignItems: 'center' },
  above: { bottom: 0 },
});
