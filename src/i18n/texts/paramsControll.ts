import type { TextGroup } from '../columns';

export default {
  'paramsControll.parameterSetting': ['Settings', '参数设置', 'Parámetros', 'Parametry', 'Parâmetros', 'Parameter', 'Parametri', 'Parametry', 'Paraméterek', 'Parametrar', 'Paramètres'],
} satisfies TextGroup;
