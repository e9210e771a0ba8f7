/** Values read from a device, by field name. */
export type DeviceValues = Readonly<Record<string, unknown>>;
