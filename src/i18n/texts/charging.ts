import type { TextGroup } from '../columns';

export default {
  'charging.mode.des': ['Charging modes', '充电模式说明', 'Modos de carga', 'Tryby ładowania', 'Modos de carregamento', 'Lademodi', 'Modalità di ricarica', 'Režimy nabíjení', 'Töltési módok', 'Laddlägen', 'Modes de charge'],
  'charging.schedule.setting': ['Charging times', '充电时间设置', 'Horario de carga', 'Czas ładowania', 'Horário de carregamento', 'Ladezeiten', 'Orari di ricarica', 'Časy nabíjení', 'Töltési időpontok', 'Laddtider', 'Horaires de charge'],
  'charging.fastEcoMode': ['Fast/Eco', '快速/经济', 'Rápido/Eco', 'Szybkie/Eko', 'Rápido/Eco', 'Schnell/Eco', 'Veloce/Eco', 'Rychle/Eko', 'Gyors/Öko', 'Snabb/Eko', 'Rapide/Éco'],
} satisfies TextGroup;
