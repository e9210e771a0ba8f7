/** The product type of a device. The names are those of the server's device categories. */
export enum InverterTypeEnum {
  GRID_INVERTER = 0,
  STORAGE_INVERTER = 1,
  SMART_DEVICE_COLLECTOR = 2,
  SMART_DEVICE_METER = 3,
  CHARGING_STATION = 4,
  CAPTURE_RODS = 5,
  SMART_DEVICE = 6,
  SMART_DEVICE_RMM = 7,
  UNKNOWN = 8,
}
