import type { TextGroup } from '../columns';

export default {
  'iot.burn.NO_NEED_BURN_REASON.NOT_SUPPORT': ['This device is not supported here.', '此处不支持该设备。', 'Aquí no se admite este dispositivo.', 'To urządzenie nie jest tu obsługiwane.', 'Este dispositivo não é suportado aqui.', 'Dieses Gerät wird hier nicht unterstützt.', 'Questo dispositivo non è supportato qui.', 'Toto zařízení zde není podporováno.', 'Ez az eszköz itt nem támogatott.', 'Enheten stöds inte här.', 'Cet appareil n’est pas pris en charge ici.'],
} satisfies TextGroup;
