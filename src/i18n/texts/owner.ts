import type { TextGroup } from '../columns';

export default {
  'owner.stationOverview': ['Station overview', '电站概览', 'Resumen de la planta', 'Podgląd instalacji', 'Resumo da instalação', 'Anlagenübersicht', 'Panoramica impianto', 'Přehled elektrárny', 'Erőmű áttekintése', 'Anläggningsöversikt', 'Aperçu de l’installation'],
  'owner.navOverview': ['Overview', '概览', 'Resumen', 'Podgląd', 'Resumo', 'Übersicht', 'Panoramica', 'Přehled', 'Áttekintés', 'Översikt', 'Aperçu'],
  'owner.navPastRecord': ['History', '历史记录', 'Historial', 'Historia', 'Histórico', 'Verlauf', 'Storico', 'Historie', 'Előzmények', 'Historik', 'Historique'],
  'owner.navSettings': ['Settings', '设置', 'Ajustes', 'Ustawienia', 'Definições', 'Einstellungen', 'Impostazioni', 'Nastavení', 'Beállítások', 'Inställningar', 'Réglages'],
  'owner.paramsSetting': ['Parameters', '参数设置', 'Parámetros', 'Parametry', 'Parâmetros', 'Parameter', 'Parametri', 'Parametry', 'Paraméterek', 'Parametrar', 'Paramètres'],
  'owner.stationName': ['Station name', '电站名称', 'Nombre de la planta', 'Nazwa instalacji', 'Nome da instalação', 'Anlagenname', 'Nome impianto', 'Název elektrárny', 'Erőmű neve', 'Anläggningens namn', 'Nom de l’installation'],
} satisfies TextGroup;
