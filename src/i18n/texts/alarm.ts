import type { TextGroup } from '../columns';

export default {
  'alarm.shield': ['Hide alarms', '屏蔽告警', 'Ocultar alarmas', 'Ukryj alarmy', 'Ocultar alarmes', 'Alarme ausblenden', 'Nascondi allarmi', 'Skrýt alarmy', 'Riasztások elrejtése', 'Dölj larm', 'Masquer des alarmes'],
} satisfies TextGroup;
