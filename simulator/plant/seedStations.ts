/*
 * Builds the facts of stations, with their devices, incidents and shares, as they stand at a given
 * moment. A short seed for each station goes through describeStation, which adds the form and the
 * common defaults. Everything dated is counted back from the `now` passed in, so the same moment
 * gives the same stations again. The hand-made stations differ on purpose in devices, incidents,
 * age and organisation, while seedMoreStations makes any number of plain ones.
 */
import type { AlarmCode } from './alarmKinds';
import { dateText, dayOf, localMinute } from './calendar';
import { emails } from './emails';
import type { DeviceFacts, DeviceKind, Incident, StationFacts } from './facts';
import { homeRegion, offsetOf } from './regions';

const hour = 3_600_000;
const day = 24 * hour;

/**
 * Accounts and tests refer to stations by these ids. A station also derives the seed of its energy
 * model from its id, so another id means another seed.
 */
export const stationIds = {
  lane: '665f0c2a9b1e4a0012ab34c1',
  farm: '665f0c2a9b1e4a0012ab34c2',
  school: '665f0c2a9b1e4a0012ab34c3',
  barn: '665f0c2a9b1e4a0012ab34c4',
  workshop: '665f0c2a9b1e4a0012ab34c5',
  plot: '665f0c2a9b1e4a0012ab34c6',
  cottage: '665f0c2a9b1e4a0012ab34c7',
  demo: '665f0c2a9b1e4a0012ab34c8',
  vineyard: '665f0c2a9b1e4a0012ab34c9',
};

/**
 * What sets one station apart. The form is left out because describeStation builds it from place,
 * size and age; any other fact given here replaces the default.
 */
interface StationSeed extends Partial<Omit<StationFacts, 'form'>> {
  /**
   * Latitude comes before longitude. Both are plain numbers, so the type check does not notice
   * when they are swapped, and the energy model would get the wrong latitude.
   */
  place: [address: string, lat: number, lon: number];
  /** kWp and kWh. */
  size: [panels: number, battery: number];
  /**
   * Whole days since the station joined the grid; 0 is today. Its energy model starts on that day,
   * so a greater age means a longer history to work out.
   */
  daysOld: number;
}

/**
 * The date of joining is counted on the station's own clock: just after local midnight the UTC
 * date is still the day before. More than 25 kWp gives the second station type, so the school with
 * 58 and the vineyard with 27 have it, but the farm with 12.4 does not.
 */
function describeStation(now: number, id: string, name: string, seed: StationSeed): StationFacts {
  // Takes out the three fields that only serve the form; what remains is spread over the defaults
  // at the end and must hold nothing but station facts.
  const { place, size, daysOld, ...facts } = seed;
  return {
    id,
    form: {
      name,
      country: homeRegion.region,
      address: place[0],
      lat: place[1],
      lon: place[2],
      timeZoneId: homeRegion.timeZone,
      currencyUnitId: 'config.station.currency.46',
      stationTypeId: size[0] > 25 ? 'config.station.type.2' : 'config.station.type.1',
      joinGridDate: dateText(dayOf(localMinute(now, offsetOf(homeRegion.timeZone))) - daysOld),
      installedCapacity: size[0],
      batteryCapacity: size[1],
      eleValence: 0.08,
      elePrice: 0.32,
      imgUrl: '',
    },
    ownerEmail: emails.owner,
    organisationId: 'org-1',
    createdBy: 'BY_OWNER',
    use: 450,
    otherProducer: 0,
    devices: [],
    shares: [],
    ...facts,
  };
}

/** Stations of the installer by the thousand, each with one inverter and too young to have a costly history. */
export function seedMoreStations(now: number, count: number): StationFacts[] {
  // Sizes go round from 4 to 10 kWp and ages from 0 to 3 days, so the eighth station has 4 kWp
  // again and the fifth joined today.
  return Array.from({ length: count }, (_, index) => {
    // Five digits keep the names in order when sorted as text, up to 99999. They also keep device
    // ids apart from the hand-made ones: the 1001st station has dev-01001, not dev-1001.
    const number = String(index + 1).padStart(5, '0');
    return describeStation(now, `more-${number}`, `Station ${number}`, {
      place: [`Reihenweg ${index + 1}, Freiburg`, 48, 7.85],
      size: [4 + (index % 7), 0],
      daysOld: index % 4,
      ownerEmail: '',
      createdBy: 'BY_DISTRIBUTOR',
      devices: [
        {
          id: `dev-${number}`,
          name: 'Inverter',
          kind: 'GRID_INVERTER',
          serial: `A10024${number}02055`,
          model: 'QNW-6K',
          ratedPower: 6000,
          role: null,
          firmware: { arm: [5, 17], dsp: [4, 32] },
          incidents: [],
        },
      ],
    });
  });
}

export function seedStations(now: number): StationFacts[] {
  // Both counters start anew with each call, so every plant gets the same ids. Numbers are given
  // in the order in which the calls below run: the lane has dev-1001 to dev-1004 and the farm goes
  // on with dev-1005. A device put in between shifts all later ids, and the seeded reports rely on
  // dev-1001.
  let deviceCount = 0;
  let incidentCount = 0;
  // Takes kW and stores W, so 6 becomes 6000. Firmware is given to inverters only: the car port
  // has 7 kW but its kind does not end in INVERTER. Whatever `more` holds comes last and replaces
  // these values, as with the older firmware in the vineyard.
  const device = (kind: DeviceKind, name: string, serial: string, model: string, kW = 0, more = {}): DeviceFacts => ({
    id: `dev-${1001 + deviceCount++}`,
    kind,
    name,
    serial,
    model,
    ratedPower: kW * 1000,
    role: null,
    firmware: kW > 0 && kind.endsWith('INVERTER') ? { arm: [5, 17], dsp: [4, 32] } : null,
    incidents: [],
    ...more,
  });
  // Without `lasted` the incident is still open. With it, the end lies that many hours after the
  // start: 320 and 3 mean from 320 to 317 hours ago. `lasted` must not exceed `hoursAgo`, or the
  // end falls in the future and the incident counts as open. The notices below keep to this: the
  // first began 30 hours ago and took 6 minutes, the second began 101 hours ago and took 24.
  const incident = (kind: Incident['kind'], code: AlarmCode, hoursAgo: number, lasted?: number): Incident => ({
    id: `alarm-${++incidentCount}`,
    kind,
    code,
    from: now - hoursAgo * hour,
    to: lasted === undefined ? null : now - (hoursAgo - lasted) * hour,
  });
  /** Over soon, one every few days. */
  const notices = (count: number) =>
    Array.from({ length: count }, (_, index) =>
      incident('notice', (['E12', 'E21', 'I07'] as const)[index % 3], 30 + 71 * index, 0.1 + 0.3 * index),
    );
  // Has no rated power and hence no firmware. `more` lets the workshop's logger fall silent
  // together with its inverter.
  const logger = (serial: string, more = {}) => device('CAPTURE_RODS', 'Datalogger', serial, 'T9KF', 0, more);
  const meter = (serial: string) => device('SMART_DEVICE_METER', 'Grid meter', serial, 'QMK-MA(3P)');

  const station = (id: string, name: string, seed: StationSeed) => describeStation(now, id, name, seed);

  // Statuses follow from the incidents here. The barn has two open faults; in the school one
  // inverter of two is silent, which makes it partly offline. In the workshop every device needs
  // its own offline incident, since one device still heard would make it partly offline as well.
  // The new plot has no devices and so counts as offline. Where several inverters share a roof,
  // the station splits its capacity by rated power: the farm's 12.4 kWp fall to 10 and 6 kW as
  // 7750 and 4650 W.
  return [
    station(stationIds.lane, 'Sunny Lane 12', {
      place: ['Sonnenweg 12, Freiburg', 47.99, 7.85],
      size: [6.6, 10],
      daysOld: 980,
      devices: [
        device('STORAGE_INVERTER', 'Hybrid inverter', 'A110240001740056', 'K2XW-6K', 6, { incidents: notices(5) }),
        meter('A1M0240000231006'),
        device('CHARGING_STATION', 'Car port', 'A1A0240000310036', '', 7, { incidents: notices(2) }),
        logger('A1L02401001000A6'),
      ],
      shares: [{ accountId: 'user-4', since: now - 40 * day }],
    }),
    station(stationIds.farm, 'Hill Farm', {
      place: ['Am Berg 3, Titisee', 47.9, 8.16],
      size: [12.4, 20],
      daysOld: 610,
      use: 1400,
      otherProducer: 600,
      devices: [
        device('STORAGE_INVERTER', 'Stable', 'A110240000330045', 'KXV-10K-25', 10, {
          role: 'MASTER',
          incidents: notices(3),
        }),
        device('STORAGE_INVERTER', 'Barn', 'A110240000230025', 'KXV-6K-25', 6, {
          role: 'FOLLOWER',
          replaced: {
            serial: 'A110230001130025',
            model: 'KXV-6K-25',
            time: now - 200 * day,
            operator: emails.installer,
            remark: 'Water damage',
          },
        }),
        meter('A1M0240000331006'),
        device('DIESEL_GENERATOR', 'Diesel generator', '', '', 8),
        logger('A1L02401002000A6'),
      ],
    }),
    station(stationIds.barn, 'Mill Road Barn', {
      place: ['Mühlenstraße 40, Emmendingen', 48.12, 7.85],
      size: [9.8, 0],
      daysOld: 420,
      ownerEmail: emails.neighbour,
      use: 700,
      devices: [
        device('GRID_INVERTER', 'Roof south', 'A100240000312045', 'QNV-10K', 10, {
          incidents: [
            incident('fault', 'E01', 2),
            incident('fault', 'E30', 1.9),
            incident('fault', 'E04', 320, 3),
            ...notices(4),
          ],
        }),
        meter('A1M0240000431006'),
        logger('A1L02401003000A6'),
      ],
      shares: [{ accountId: 'user-1', since: now - 90 * day }],
    }),
    station(stationIds.school, 'Riverside School', {
      place: ['Uferstraße 8, Offenburg', 48.47, 7.94],
      size: [58, 0],
      daysOld: 760,
      ownerEmail: '',
      createdBy: 'BY_DISTRIBUTOR',
      use: 9000,
      devices: [
        device('GRID_INVERTER', 'Gym roof', 'A100240000416035', 'QNV-50K', 50, { incidents: notices(3) }),
        device('GRID_INVERTER', 'Bicycle shed', 'A100240000402045', 'QNW-5K', 5, {
          incidents: [incident('offline', 'E90', 52)],
        }),
        meter('A1M0240000531006'),
        device('SMART_DEVICE_COLLECTOR', 'Datalogger', 'A1L0240000400006', 'QDL-1000'),
      ],
    }),
    station(stationIds.workshop, 'Harbour Workshop', {
      place: ['Hafenstraße 21, Kehl', 48.57, 7.81],
      size: [29.5, 40],
      daysOld: 300,
      ownerEmail: '',
      organisationId: 'org-2',
      createdBy: 'BY_DISTRIBUTOR',
      use: 3800,
      devices: [
        device('STORAGE_INVERTER', 'Hall', 'A110240000641025', 'K2XV-30K-150', 30, {
          incidents: [incident('offline', 'E90', 27)],
        }),
        logger('A1L02401005000A6', { incidents: [incident('offline', 'E90', 27)] }),
      ],
    }),
    station(stationIds.cottage, 'Lake Cottage', {
      place: ['Seeufer 5, Konstanz', 47.66, 9.18],
      size: [9.6, 15],
      daysOld: 150,
      organisationId: 'org-3',
      use: 280,
      devices: [device('STORAGE_INVERTER', 'Cellar', 'A110240000130045', 'KXV-10K-25', 10), logger('A1L02401006000A6')],
    }),
    station(stationIds.vineyard, 'Old Vineyard', {
      place: ['Weinstraße 77, Breisach', 48.03, 7.58],
      size: [27, 30],
      daysOld: 510,
      organisationId: 'org-3',
      ownerEmail: '',
      createdBy: 'BY_DISTRIBUTOR',
      use: 2600,
      devices: [
        device('STORAGE_INVERTER', 'Press house', 'A110240000832005', 'KXV-25K-100', 25, {
          firmware: { arm: [5, 10], dsp: [4, 28] },
          calibration: { option: 'DAYS_7', initTime: '2025-05-01 10:00:00', recentRunTime: '2025-06-08 02:00:00' },
        }),
        device('GRID_INVERTER', 'Wine cellar roof', 'A100240000804045', 'QNW-5K', 5),
        meter('A1M0240000731006'),
        logger('A1L02401008000A6'),
      ],
    }),
    station(stationIds.plot, 'New Plot', {
      place: ['Neuland 1, Lahr', 48.34, 7.87],
      size: [8, 0],
      daysOld: 2,
    }),
    station(stationIds.demo, 'Demo House', {
      place: ['Musterweg 1, Freiburg', 48, 7.83],
      size: [8.2, 12],
      daysOld: 700,
      ownerEmail: emails.demoOwner,
      devices: [
        device('STORAGE_INVERTER', 'Hybrid inverter', 'A110240000731055', 'KXW-6K-30', 6),
        meter('A1M0240000631006'),
        device('CHARGING_STATION', 'Garage', 'A1A0240000410036', '', 7),
        logger('A1L02401007000A6'),
      ],
    }),
  ];
}
