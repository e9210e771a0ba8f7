import type { TextGroup } from '../columns';

export default {
  'paramsControll.parameterSetting': ['Parameters', '参数设置', 'Parámetros', 'Parametry', 'Parâmetros', 'Parameter', 'Parametri', 'Parametry', 'Paraméterek', 'Parametrar', 'Paramètres'],
  'paramsControll.basicParams': ['Basic parameters', '基本参数', 'Parámetros básicos', 'Parametry podstawowe', 'Parâmetros básicos', 'Grundparameter', 'Parametri di base', 'Základní parametry', 'Alapparaméterek', 'Grundparametrar', 'Paramètres de base'],
  'paramsControll.powerControl': ['Power control', '功率控制', 'Control de potencia', 'Sterowanie mocą', 'Controlo de potência', 'Leistungsregelung', 'Controllo potenza', 'Řízení výkonu', 'Teljesítményszabályozás', 'Effektstyrning', 'Régulation de puissance'],
  'paramsControll.gridParameter': ['Grid parameters', '并网参数', 'Parámetros de red', 'Parametry sieci', 'Parâmetros da rede', 'Netzparameter', 'Parametri di rete', 'Parametry sítě', 'Hálózati paraméterek', 'Nätparametrar', 'Paramètres réseau'],
  'paramsControll.featureParameter': ['Feature parameters', '特性参数', 'Parámetros de funciones', 'Parametry funkcji', 'Parâmetros de funções', 'Funktionsparameter', 'Parametri funzioni', 'Parametry funkcí', 'Funkcióparaméterek', 'Funktionsparametrar', 'Paramètres des fonctions'],
  'paramsControll.loadManagement': ['Load management', '负载管理', 'Gestión de cargas', 'Zarządzanie obciążeniem', 'Gestão de cargas', 'Lastmanagement', 'Gestione carichi', 'Řízení zátěže', 'Terheléskezelés', 'Laststyrning', 'Gestion des charges'],
  'paramsControll.ctCheck': ['CT and meter check', 'CT 与电表检测', 'Comprobar CT y contador', 'Test CT i licznika', 'Verificação de TC e contador', 'CT- und Zählerprüfung', 'Verifica TA e contatore', 'Kontrola CT a elektroměru', 'CT- és mérőellenőrzés', 'CT- och mätarkontroll', 'Contrôle TC et compteur'],
  'paramsControll.operationParameters': ['Operating values', '运行参数', 'Valores de funcionamiento', 'Parametry pracy', 'Valores de funcionamento', 'Betriebswerte', 'Valori di funzionamento', 'Provozní údaje', 'Üzemi értékek', 'Driftvärden', 'Valeurs de fonctionnement'],
} satisfies TextGroup;
