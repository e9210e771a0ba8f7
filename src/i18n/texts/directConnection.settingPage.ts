import type { TextGroup } from '../columns';

export default {
  'directConnection.settingPage.quickSetting': ['Quick setup', '快速设置', 'Configuración rápida', 'Szybka konfiguracja', 'Configuração rápida', 'Schnelleinrichtung', 'Configurazione rapida', 'Rychlé nastavení', 'Gyors beállítás', 'Snabbinställning', 'Configuration rapide'],
  'directConnection.settingPage.WiFiSetting': ['Wi-Fi setup', 'Wi-Fi 设置', 'Configurar Wi-Fi', 'Ustawienia Wi-Fi', 'Configurar Wi-Fi', 'WLAN einrichten', 'Configura Wi-Fi', 'Nastavení Wi-Fi', 'Wi-Fi beállítása', 'Ställ in Wi-Fi', 'Configurer le Wi-Fi'],
  'directConnection.settingPage.powerControl': ['Power control', '功率控制', 'Control de potencia', 'Sterowanie mocą', 'Controlo de potência', 'Leistungsregelung', 'Controllo potenza', 'Řízení výkonu', 'Teljesítményszabályozás', 'Effektstyrning', 'Régulation de puissance'],
  'directConnection.settingPage.gridParameter': ['Grid parameters', '并网参数', 'Parámetros de red', 'Parametry sieci', 'Parâmetros da rede', 'Netzparameter', 'Parametri di rete', 'Parametry sítě', 'Hálózati paraméterek', 'Nätparametrar', 'Paramètres réseau'],
  'directConnection.settingPage.featureParameter': ['Feature parameters', '特性参数', 'Parámetros de funciones', 'Parametry funkcji', 'Parâmetros de funções', 'Funktionsparameter', 'Parametri funzioni', 'Parametry funkcí', 'Funkcióparaméterek', 'Funktionsparametrar', 'Paramètres des fonctions'],
  'directConnection.settingPage.maintenance': ['Maintenance', '设备维护', 'Mantenimiento', 'Konserwacja', 'Manutenção', 'Wartung', 'Manutenzione', 'Údržba', 'Karbantartás', 'Underhåll', 'Maintenance'],
  'directConnection.settingPage.versionInfo': ['Version', '版本信息', 'Versión', 'Wersja', 'Versão', 'Version', 'Versione', 'Verze', 'Verzió', 'Version', 'Version'],
  'directConnection.settingPage.ctCheck': ['CT and meter check', 'CT 与电表检测', 'Comprobar CT y contador', 'Test CT i licznika', 'Verificação de TC e contador', 'CT- und Zählerprüfung', 'Verifica TA e contatore', 'Kontrola CT a elektroměru', 'CT- és mérőellenőrzés', 'CT- och mätarkontroll', 'Contrôle TC et compteur'],
  'directConnection.settingPage.dgControl': ['Diesel generator', '柴油发电机', 'Generador diésel', 'Agregat', 'Gerador a gasóleo', 'Dieselgenerator', 'Generatore diesel', 'Dieselový generátor', 'Dízelgenerátor', 'Dieselgenerator', 'Groupe électrogène'],
} satisfies TextGroup;
