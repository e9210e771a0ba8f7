import type { TextGroup } from '../columns';

export default {
  'start.time.frame': ['Time period', '时间段', 'Franja horaria', 'Przedział czasu', 'Período horário', 'Zeitfenster', 'Fascia oraria', 'Časový úsek', 'Időszak', 'Tidsperiod', 'Plage horaire'],
  'start.action.err.tips': ['The device cannot be started in its present state.', '设备在当前状态下无法开机。', 'El dispositivo no se puede arrancar en su estado actual.', 'Urządzenia nie można uruchomić w obecnym stanie.', 'Não é possível iniciar o dispositivo no estado atual.', 'Das Gerät kann im jetzigen Zustand nicht gestartet werden.', 'Nello stato attuale il dispositivo non si può avviare.', 'V současném stavu nelze zařízení spustit.', 'Az eszköz a jelenlegi állapotában nem indítható el.', 'Enheten kan inte startas i sitt nuvarande läge.', 'L’appareil ne peut pas être démarré dans son état actuel.'],
} satisfies TextGroup;
