import { agreementParts } from './agreementParts';

const terms = { text: 'Terms (of Use)', route: '/login/terms' };
const privacy = { text: 'Privacy', route: '/login/privacyPolicy' };
const plain = (text: string) => ({ text, route: undefined });

test.each([
  [
    'both words',
    'I agree to Terms (of Use) and Privacy.',
    [plain('I agree to '), terms, plain(' and '), privacy, plain('.')],
  ],
  ['the other order', 'Privacy, Terms (of Use)', [privacy, plain(', '), terms]],
  ['one word twice', 'Privacy? Privacy!', [privacy, plain('? '), privacy, plain('!')]],
  ['a missing word', 'I agree to Privacy', [plain('I agree to '), privacy]],
])('a sentence with %s', (_, sentence, parts) => {
  expect(agreementParts(sentence, 'Terms (of Use)', 'Privacy')).toEqual(parts);
});
