import { accountActions, orgRights } from './orgRights';

const granted = (rights: Record<string, boolean>) =>
  Object.entries(rights)
    .filter(([, isGranted]) => isGranted)
    .map(([right]) => right)
    .join(' ');

it.each([
  ['SUPER_ADMIN', 'PLANT', 'canEdit', 'canEdit canShowParent canMove canDelete'],
  ['SUPER_ADMIN', 'DISTRIBUTOR', 'canEdit canShowParent', 'canEdit canShowParent canMove'],
  ['ADMIN', 'PLANT', '', 'canEdit canShowParent'],
  ['ORDINARY', 'PLANT', '', ''],
  [undefined, undefined, '', ''],
])('%s of type %s: "%s" in the own organisation, "%s" in others', (roleType, userType, own, other) => {
  const user = { roleType, userType };
  expect([true, false].map((isOwn) => granted(orgRights(user, isOwn)))).toEqual([own, other]);
});

it.each([
  ['ADMIN', 'me', 'ADMIN', '', ''],
  ['ADMIN', 'other', 'SUPER_ADMIN', '', 'reset'],
  ['ADMIN', 'other', 'ADMIN', '', 'edit reset delete'],
  ['SUPER_ADMIN', 'other', 'ADMIN', 'edit reset delete', 'edit reset delete'],
  ['ADMIN', 'other', 'VISITOR', 'edit reset delete', 'edit reset delete'],
])(
  '%s and the account "%s", %s: "%s" in the own organisation, "%s" in others',
  (roleType, email, userRole, own, other) => {
    const user = { account: 'me', roleType };
    const actions = [true, false].map((isOwn) => accountActions(user, isOwn, { email, userRole }).join(' '));
    expect(actions).toEqual([own, other]);
  },
);
