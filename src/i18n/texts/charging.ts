import type { TextGroup } from '../columns';

export default {
  'charging.mode.des': ['Charging modes', '充电模式说明', 'Modos de carga', 'Tryby ładowania', 'Modos de carregamento', 'Lademodi', 'Modalità di ricarica', 'Režimy nabíjení', 'Töltési módok', 'Laddlägen', 'Modes de charge'],
  'charging.schedule.setting': ['Charging times', '充电时间设置', 'Horario de carga', 'Godziny ładowania', 'Horário de carregamento', 'Ladezeiten', 'Orari di ricarica', 'Časy nabíjení', 'Töltési időpontok', 'Laddtider', 'Horaires de charge'],
  'charging.fastEcoMode': ['Fast/Eco', '快速/经济', 'Rápido/Eco', 'Szybkie/Eko', 'Rápido/Eco', 'Schnell/Eco', 'Veloce/Eco', 'Rychle/Eko', 'Gyors/Öko', 'Snabb/Eko', 'Rapide/Éco'],
  'charging.power': ['Charging power', '充电功率', 'Potencia de carga', 'Moc ładowania', 'Potência de carga', 'Ladeleistung', 'Potenza di carica', 'Nabíjecí výkon', 'Töltési teljesítmény', 'Laddeffekt', 'Puissance de charge'],
  'discharging.power': ['Discharging power', '放电功率', 'Potencia de descarga', 'Moc rozładowania', 'Potência de descarga', 'Entladeleistung', 'Potenza di scarica', 'Vybíjecí výkon', 'Kisütési teljesítmény', 'Urladdningseffekt', 'Puissance de décharge'],
} satisfies TextGroup;
