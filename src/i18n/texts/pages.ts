import type { TextGroup } from '../columns';

export default {
  'WiFi': ['Wi-Fi', 'Wi-Fi', 'Wi-Fi', 'Wi-Fi', 'Wi-Fi', 'WLAN', 'Wi-Fi', 'Wi-Fi', 'Wi-Fi', 'Wi-Fi', 'Wi-Fi'],
  'LAN': ['LAN', '有线网络', 'LAN', 'LAN', 'LAN', 'LAN', 'LAN', 'LAN', 'LAN', 'LAN', 'LAN'],
  'TimingControll': ['Timer control', '定时控制', 'Programación horaria', 'Sterowanie czasowe', 'Programação horária', 'Zeitsteuerung', 'Programmazione oraria', 'Časové řízení', 'Időzített vezérlés', 'Tidsstyrning', 'Commande horaire'],
  'logText': ['Log', '日志', 'Registro', 'Dziennik', 'Registo', 'Protokoll', 'Registro', 'Záznamy', 'Napló', 'Logg', 'Journal'],
  'logDetails': ['Details', '日志详情', 'Detalles', 'Szczegóły', 'Detalhes', 'Details', 'Dettagli', 'Podrobnosti', 'Részletek', 'Detaljer', 'Détails'],
  'deviceLog': ['Operation log', '操作日志', 'Registro de operaciones', 'Dziennik operacji', 'Registo de operações', 'Bedienprotokoll', 'Registro operazioni', 'Historie operací', 'Műveleti napló', 'Åtgärdslogg', 'Journal des opérations'],
} satisfies TextGroup;
