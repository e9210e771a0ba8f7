/** What can go wrong, in the words of the server. */
export const alarmKinds = {
  E01: {
    name: 'Grid lost',
    level: 'ERROR',
    reason: 'There is no voltage at the grid connection.',
    advice: 'Check whether the grid has failed and the AC breaker is on.',
  },
  E04: {
    name: 'Low insulation resistance',
    level: 'ERROR',
    reason: 'A PV string has contact with the earth.',
    advice:
      'Measure the insulation of each string. Moisture in connectors is the usual cause. Then restart the device.',
  },
  E12: {
    name: 'Grid overvoltage',
    level: 'WARNING',
    reason: 'The grid voltage rose above the limit of the grid code.',
    advice: 'Ask the grid operator when it happens often.',
  },
  E21: {
    name: 'High temperature',
    level: 'WARNING',
    reason: 'The device became too warm and has reduced its power.',
    advice: 'Keep the air openings free and the device out of the sun.',
  },
  E30: {
    name: 'Arc fault',
    level: 'ERROR',
    reason: 'An arc was found on a PV string.',
    advice: 'Check the connectors of the string, then clear the fault.',
  },
  E90: {
    name: 'No connection',
    level: 'WARNING',
    reason: 'The device has stopped sending data.',
    advice: 'Check the network and the power supply of the datalogger.',
  },
  I07: {
    name: 'Power limited by the grid operator',
    level: 'INFO',
    reason: 'The grid operator has reduced the feed-in for a while.',
    advice: 'Nothing has to be done.',
  },
} as const;

/**
 * The union of the table's keys, so that an entry added above is a valid code at once and needs no
 * second list. Incidents and hidden alarms carry this type: a code without an entry fails the type
 * check, and a lookup by code finds a name, level, reason and advice. The seeded stations use
 * every one of the seven codes, so renaming or removing one breaks seedStations.ts until it is
 * changed there too.
 */
export type AlarmCode = keyof typeof alarmKinds;
