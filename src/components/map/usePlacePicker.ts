import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { StationAddress } from '@/core/navigation/params/utility';
import { showToast } from '@/core/toast/Toast';
import type { LngLat } from '@/platform/MapView.types';
import { geocoding, type Place } from './geocoding';
import { phonePosition } from './phonePosition';

interface PickedPlace {
  text: string;
  center: LngLat;
  countryShortCode?: string;
  /** How near the map comes; one that was tapped is in view already. */
  zoom?: number;
}

const NEAR = 8;
const wholeWorld: PickedPlace = { text: '', center: [0, 0], zoom: 1 };

function placeOf({ text = '', longitude, latitude = 0 }: Partial<StationAddress> = {}): PickedPlace {
  return longitude ? { text, center: [longitude, latitude], zoom: NEAR } : wholeWorld;
}

const countryOf = ({ context }: Place) => context?.findLast(({ id }) => id.startsWith('country'))?.short_code;

/**
 * The place chosen on a map: at first `start`, else where the phone is. Only the user's latest act counts, so that a
 * position found late takes the place of nothing that was chosen meanwhile.
 */
export function usePlacePicker(start?: StationAddress) {
  const { t, i18n } = useI18nFormat();
  const { language } = i18n;
  const isPlaced = !!start?.longitude;
  const [place, setPlace] = useState(() => placeOf(start));
  const acts = useRef(0);

  const take = (found: Place, center: LngLat, zoom?: number) => {
    acts.current++;
    setPlace(({ countryShortCode }) => ({
      text: found.place_name,
      center,
      zoom,
      countryShortCode: countryOf(found) ?? countryShortCode,
    }));
  };

  const lookUp = async (center: LngLat, zoom?: number) => {
    const act = ++acts.current;
    const [found] = await geocoding(center, { language }).catch(() => []);
    if (found && act === acts.current) take(found, center, zoom);
  };

  const locate = async (tellFailure = () => {}) => {
    const act = ++acts.current;
    const position = await phonePosition().catch(() => undefined);
    if (act !== acts.current) return;
    if (position) await lookUp(position, NEAR);
    else tellFailure();
  };
  const begin = useEffectEvent(() => {
    if (!isPlaced) void locate();
  });
  useEffect(() => {
    begin();
    return () => {
      acts.current++;
    };
  }, []);

  return {
    place,
    /** There is a place to confirm. */
    isChosen: place !== wholeWorld,
    choose: (found: Place) => take(found, found.center, NEAR),
    tap: (center: LngLat) => void lookUp(center),
    /** Back to where the map began, which is the phone's own place unless there was another. */
    recentre: () => {
      if (isPlaced) void lookUp(placeOf(start).center, NEAR);
      else void locate(() => showToast(t('overView.noLocation')));
    },
  };
}
