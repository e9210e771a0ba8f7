/** What has to be ready for the check of a meter, in the order in which it is looked at. */
export const checkedParts = [
  {
    part: 'inverter',
    icon: 'icon_pc_station-inverter_40',
    title: 'ctCheck.inverterStatus',
    text: 'ctCheck.invCheckDesc',
    success: 'ctCheck.invCheckDescSuccess',
  },
  {
    part: 'battery',
    icon: 'icon_app_battery_40',
    title: 'ctCheck.batteryStatus',
    text: 'ctCheck.batteryCheckDesc',
    success: 'ctCheck.batteryStatusSuccess',
  },
  {
    part: 'meter',
    icon: 'icon_app_station-setting-meter_24',
    title: 'ctCheck.meterStatus',
    text: 'ctCheck.meterCheckDesc',
    success: 'ctCheck.meterStatusSuccess',
  },
] as const;
