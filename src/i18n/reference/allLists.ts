export { countries } from './countries';
export { currencies } from './currencies';
export { timeZones } from './timeZones';
