import type { TextGroup } from '../columns';

export default {
  'directConnection.antiReflux.device': ['Export measured by', '防逆流采样设备', 'Inyección medida por', 'Pomiar dla limitu eksportu', 'Injeção medida por', 'Einspeisemessung', 'Immissione misurata da', 'Měření pro limit přetoků', 'A betáplálási korlát mérőeszköze', 'Inmatning mäts med', 'Injection mesurée par'],
  'directConnection.antiReflux.CT': ['CT', 'CT', 'CT', 'CT', 'TC', 'CT', 'TA', 'CT', 'CT', 'CT', 'TC'],
  'directConnection.antiReflux.meter': ['Meter', '电表', 'Contador', 'Licznik', 'Contador', 'Zähler', 'Contatore', 'Elektroměr', 'Mérő', 'Mätare', 'Compteur'],
} satisfies TextGroup;
