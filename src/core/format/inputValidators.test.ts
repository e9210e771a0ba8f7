import * as validators from './inputValidators';

const valid: Record<string, [validator: (text: string) => boolean, good: string[], bad: string[]]> = {
  'e-mail address': [
    validators.isEmail,
    ['a@example.com', 'a.b@sub.example.org', '"two words"@example.com', 'a@[10.0.0.1]'],
    ['a@example', 'a b@example.com', '@example.com', 'a..b@example.com', 'a@example.c'],
  ],
  password: [validators.isValidPwd, ['abc123!x', 'Abcdef1'], ['abcdefgh', 'Ab1', 'Abcdef1 ', 'Abcdefghijklmnopq12']],
  'serial number': [validators.isValidSN, ['A110240000130045'], ['a110240000130045', 'A11024000013004']],
  address: [validators.isValidIP, ['192.168.1.1 ', '255.249.0.01'], ['256.1.1.1', '1.1.1', '1.1.1.1.1', '1.1.1. 1']],
  // These answer true for an INVALID text.
  'number with up to 3 decimals': [
    (text) => !validators.isOnlyNumeric(text),
    ['12.345', 'letters', '0.123'],
    ['12.3456', '12.', '0.1234'],
  ],
  capacity: [
    (text) => !validators.isValidCapacity(text),
    ['1', '999999.999', '0.5', '1000000'],
    ['0', '0.000', 'letters', '1000000.5', '012'],
  ],
  'battery capacity': [
    (text) => !validators.isValidBatteryCapacity(text),
    ['0', '0.000', '012', '0.', '1000000'],
    ['', '1.2345', '1000001'],
  ],
  price: [
    (text) => validators.isValidkWhPrice(text, 'message') === '',
    ['0.0001', '12', '12.5', '999999.9999'],
    ['', '0', '1.23456', '1000000', '0.00000'],
  ],
};

test.each(Object.entries(valid))('%s', (_, [isValid, good, bad]) => {
  expect(good.filter((text) => !isValid(text))).toEqual([]);
  expect(bad.filter(isValid)).toEqual([]);
});
