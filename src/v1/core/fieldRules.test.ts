import { checkFormValue } from './checkFormValue';
import { fieldRules } from './fieldRules';

const rules = { ...fieldRules, repeated: fieldRules.repeated('Sunny7') };

test.each([
  ['email', undefined, ''],
  ['email', null, ''],
  ['email', '', 'emailNotEmpty'],
  ['email', 'owner@plant', 'emailFormatError'],
  ['email', 'owner@plant.example', ''],
  ['code', '12345', 'verifyCodeFormat'],
  ['code', '123456', ''],
  ['password', '', 'passwordNotEmpty'],
  ['password', 'Sunny', 'passwordRuleNew'],
  ['password', 'SunnyDay', 'passwordRuleNew'],
  ['password', 'sunny7!', 'passwordRuleNew'],
  ['password', 'Sunny 7', 'passwordRuleNew'],
  ['password', 'Sunny7*', 'passwordRuleNew'],
  ['password', 'Sunny78901234567890', 'passwordRuleNew'],
  ['password', 'Sunny7', ''],
  ['password', 'Sunny!', ''],
  ['repeated', 'sunny7', 'inconsistentPasswords'],
  ['repeated', 'Sunny7', ''],
  ['lastName', '', ''],
])('%s %j: %j', (field, value, message) => {
  expect(checkFormValue(rules, field, value)).toBe(message);
});
