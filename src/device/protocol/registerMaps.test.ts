import { registerAddressMap } from './registerAddressMap';
import { registerDescriptorMap } from './registerDescriptorMap';

test('every descriptor tells size, type, scale and name', () => {
  const descriptors = Object.values(registerDescriptorMap);
  const grammar = /^\d+_[SIUD](\|[\d.]+(_\d)?)?=[^=:]+(::[\w,]+)?$/;
  expect(descriptors.filter((descriptor) => !grammar.test(descriptor))).toEqual([]);
  expect(descriptors.length).toBeGreaterThanOrEqual(852);
  expect(registerDescriptorMap[10000]).toMatch(/^8_S\|1=.*::SN$/);
  expect(registerDescriptorMap[11016]).toMatch(/^2_I\|1000_2=.*::Pac$/);
  expect(registerDescriptorMap[10001]).toBeUndefined();
});

test('names lead to their registers, names that stand twice to the higher one', () => {
  expect(registerAddressMap).toMatchObject({
    SN: '10000',
    DeviceSN: '60000',
    RSSI: '60103',
    PF: '60218',
    Pload: '31306',
    YearMonth: '60100',
    Pac: '11016',
    PpvInput_Grid: '11016',
    telligenceMotionSwitch: '21039',
    'VChargingCutoff,': '33020',
  });
  expect(Object.keys(registerAddressMap).length).toBeGreaterThanOrEqual(557);
  expect(registerAddressMap).not.toHaveProperty('IntelligenceMotionSwitch');
  expect(registerAddressMap).not.toHaveProperty('SOC_RESET');
});
