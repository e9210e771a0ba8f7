import type { PageTable } from '../PageTable';

export const v1ChecksPages = {
  '/pages/firmware/firmwareList': () => require('@/v1/screens/firmware/FirmwareListV1').default,
  '/pages/firmware/history': () => require('@/v1/screens/firmware/FirmwareHistoryV1').default,
  '/pages/firmware/historySingle': () => require('@/v1/screens/firmware/FirmwareHistoryV1').default,
  '/pages/firmware/updateDetails': () => require('@/v1/screens/firmware/UpdateDetails').default,
  '/pages/firmware/historyDetails': () => require('@/v1/screens/firmware/HistoryDetails').default,
  '/pages/controller/meterDetectStep': () => require('@/v1/screens/checks/MeterDetectStepV1').default,
  '/pages/controller/meterDetectResult': () => require('@/v1/screens/checks/MeterDetectResultV1').default,
  '/pages/controller/meterInspection': () => require('@/v1/screens/checks/MeterInspection').default,
  '/pages/controller/statement': () => require('@/v1/screens/gates/Statement').default,
  '/pages/controller/passwordValid': () => require('@/v1/screens/gates/PasswordValid').default,
  '/pages/controller/operationLog': () => require('@/v1/screens/log/OperationLog').default,
  '/pages/controller/logDetails': () => require('@/v1/screens/log/LogDetails').default,
  'pages/controller/exportSettingDoc': () => require('@/v1/screens/documents/ExportSettingDocV1').default,
  '/pages/controller/autoTest': () => require('@/v1/screens/documents/AutoTestV1').default,
} satisfies PageTable;
