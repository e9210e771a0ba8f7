/*
 * Checks that a station's status, readings and energy figures follow from its incidents, its
 * devices and the plant's clock. The helper builds a fresh plant at every call, so a removed
 * device or a moved clock stays within one test. Stations are looked up by the ids of the seeds,
 * and what is expected of them rests on the incidents written there.
 */
import { Plant } from './Plant';
import { stationIds } from './seedStations';

/**
 * 11:00 UTC is 12:00 for the stations, whose zone is an hour ahead. The workshop's silence of 27
 * hours thus began at 09:00 the day before.
 */
const noon = Date.parse('2026-06-10T11:00:00Z');
const open = () => {
  const plant = new Plant(noon);
  const find = (id: string) => plant.stations.find((station) => station.id === id)!;
  return { plant, find };
};

it.each([
  ['lane', 'ONLINE'],
  ['barn', 'FAULT'],
  ['school', 'PARTIALLY_OFFLINE'],
  ['workshop', 'OFFLINE'],
  ['plot', 'OFFLINE'],
] as const)('has the station "%s" %s', (name, status) => {
  expect(open().find(stationIds[name]).status).toBe(status);
});

it('knows nothing of an offline station since it was last heard', () => {
  const workshop = open().find(stationIds.workshop);
  expect(workshop.now).toBeNull();
  expect(workshop.lastSeen).toBe('2026-06-09 09:00:00');
  expect(workshop.course(workshop.today)).toEqual([]);
  // From midnight to 09:00 in steps of five minutes, both ends counted: 109 moments.
  expect(workshop.course(workshop.today - 1)).toHaveLength(9 * 12 + 1);
  expect(workshop.energies({ from: workshop.today, to: workshop.today }).use).toBe(0);
});

it('keeps the past when devices go', () => {
  const { find } = open();
  const lane = find(stationIds.lane);
  const past = { from: lane.energy.firstDay, to: lane.today - 1 };
  const before = open().find(stationIds.lane).energies(past);
  expect(before.charger).toBeGreaterThan(0);
  lane.removeDevice(lane.devices.find(({ kind }) => kind === 'CHARGING_STATION')!);
  lane.removeDevice(lane.inverters[0]);
  // Asked of the model directly: with its only inverter gone the station has no last-heard minute,
  // and its own method would count up to minute 0.
  expect(lane.energy.energies(past.from, past.to, lane.minute)).toEqual(before);
  expect(lane.energy.at(lane.minute + 60)).toMatchObject({ pv: 0, soc: null });
  expect(lane.energy.energies(lane.today, lane.today + 7, Infinity).charger).toBe(0);
});

it('moves with its clock, at the speed asked for', () => {
  const { plant, find } = open();
  const lane = find(stationIds.lane);
  const produced = () => lane.energies({ from: lane.today, to: lane.today }).production;
  const atNoon = produced();
  plant.clock.set({ time: noon + 2 * 3_600_000, speed: 0 });
  expect(produced()).toBeGreaterThan(atNoon);
  expect(lane.date).toBe('2026-06-10');
  // Twelve hours after local noon is midnight, so the next date has just begun.
  plant.clock.set({ time: noon + 12 * 3_600_000 });
  expect(lane.date).toBe('2026-06-11');
  expect(lane.now!.pv).toBe(0);
});
