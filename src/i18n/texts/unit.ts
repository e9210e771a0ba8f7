import type { TextGroup } from '../columns';

export default {
  'unit.kWp': ['kWp', 'kWp', 'kWp', 'kWp', 'kWp', 'kWp', 'kWp', 'kWp', 'kWp', 'kWp', 'kWc'],
  'unit.kWh': ['kWh', 'kWh', 'kWh', 'kWh', 'kWh', 'kWh', 'kWh', 'kWh', 'kWh', 'kWh', 'kWh'],
} satisfies TextGroup;
