import type { TextKey } from '@/i18n/dictionary';

interface Topic {
  title: TextKey;
  causes: TextKey[];
  /** Without them the causes stand alone. */
  solutions?: TextKey[];
}

/** What goes wrong while a datalogger is brought into a network. */
export const wifiTopics: Topic[] = [
  {
    title: 'wifiConfigHelpATitle',
    causes: ['wifiConfigHelpAReason1', 'wifiConfigHelpAReason2', 'wifiConfigHelpAReason3'],
    solutions: ['wifiConfigHelpAResolve1', 'wifiConfigHelpAResolve2', 'wifiConfigHelpAResolve3'],
  },
  {
    title: 'wifiConfigHelpBTitle',
    causes: ['wifiConfigHelpBReason1', 'wifiConfigHelpBReason2'],
    solutions: [
      'wifiConfigHelpBResolve1',
      'wifiConfigHelpBResolve2',
      'wifiConfigHelpBResolve3',
      'wifiConfigHelpAResolve3',
    ],
  },
  {
    title: 'wifiConfigHelpCTitle',
    causes: ['wifiConfigHelpCReason1', 'wifiConfigHelpCReason2', 'wifiConfigHelpCReason3'],
    solutions: ['wifiConfigHelpAResolve2', 'wifiConfigHelpCResolve2'],
  },
  {
    title: 'wifiConfigHelpDTitle',
    causes: ['wifiConfigHelpDReason1', 'wifiConfigHelpDReason2', 'wifiConfigHelpDReason3'],
    solutions: [
      'wifiConfigHelpDResolve1',
      'wifiConfigHelpDResolve2',
      'wifiConfigHelpDResolve3',
      'wifiConfigHelpDResolve4',
    ],
  },
  {
    title: 'wifiConfigHelpETitle',
    causes: ['wifiConfigHelpEReason1', 'wifiConfigHelpEReason2', 'wifiConfigHelpEReason3'],
    solutions: ['wifiConfigHelpEResolve1', 'wifiConfigHelpEResolve2', 'wifiConfigHelpEResolve3'],
  },
  {
    title: 'wifiConfigHelpFTitle',
    causes: ['wifiConfigHelpFReason1', 'wifiConfigHelpFReason2', 'wifiConfigHelpFReason3', 'wifiConfigHelpFReason4'],
  },
];

/** What a text needs below it. */
export const details: Partial<Record<TextKey, TextKey[]>> = {
  wifiConfigHelpEResolve2: ['wifiConfigHelpEResolve2To1', 'wifiConfigHelpEResolve2To2'],
};
