/** Serial numbers of devices for tests, one of each kind. */
export const testDevices = {
  storageInverter: 'A110240001740056',
  gridInverter: 'A100240000402045',
  /** Of series 20, with a communication module inside. */
  smallGridInverter: 'A100240200120028',
  charger: 'A1A0240000310036',
  datalogger: 'A1L02401001000A6',
};
