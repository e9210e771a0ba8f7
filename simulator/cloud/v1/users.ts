/*
 * Lets people register, reset a password, change their own record and delete their account. A code
 * is first sent to an email address; later steps redeem it or ask the session for proof of it.
 * Each handler does its checks first and writes last, and failures are thrown, so a failed check
 * leaves the account as it was.
 */
import { randomUUID } from 'node:crypto';
import { newAccount } from '../../plant/seedPeople';
import { deleteAccount, redeemCode, unusedEmail } from '../account';
import { CloudError, notFound, refused } from '../CloudError';
import type { Call, Routes } from '../router';

/**
 * The two types of email for which the address must not belong to an account yet; for other types
 * it must belong to one.
 */
const REGISTRATION = '2';
const NEW_EMAIL = '5';

/**
 * Throws on a mismatch and returns nothing, so it has to be called before the change that it
 * guards.
 */
function checkPassword({ account }: Call, password: unknown): void {
  if (account.password !== password) throw new CloudError('1010001', 'Password incorrect');
}

/** What users change of their own record, and how an account begins and ends. */
export const userRoutesV1: Routes = {
  open: {
    'POST /sys/tourist/email': (call) => {
      const { email, emailType } = call.query;
      if ([REGISTRATION, NEW_EMAIL].includes(emailType)) unusedEmail(call, email);
      else if (!call.plant.accountOf(email)) throw notFound('Account');
      call.session.sendCode(email);
    },
    'POST /sys/tourist/checkCode': ({ session, query }) => {
      if (!session.checkCode(query.email, query.code)) throw new CloudError('1010020', 'Verification code incorrect');
    },
    'POST /sys/tourist/register': (call) => {
      const { username, firstName, lastName, password, code, policyAgreeTime } = call.body;
      // Comes before the code is redeemed, so that an address that is refused does not use up its
      // code.
      const email = unusedEmail(call, call.body.email);
      redeemCode(call, email, code);
      call.plant.accounts.push(
        newAccount({
          id: `user-${randomUUID()}`,
          email,
          password,
          name: username,
          firstName,
          lastName: lastName ?? '',
          policyAgreeTime,
          stepsDone: { systemSettings: false, password: true },
        }),
      );
    },
    'POST /sys/tourist/forget': (call) => {
      const account = call.plant.accountOf(call.query.email);
      if (!account) throw notFound('Account');
      // The code is redeemed for the address on the account that was found, and before the
      // password is touched.
      redeemCode(call, account.email, call.query.code);
      account.password = call.query.password;
      // Whoever is still logged in with the old password has to log in again.
      call.session.logOut(account.id);
    },
  },
  read: {
    'POST /sys/sysUser/passwordVerificationWhenChangeEmail': (call) => checkPassword(call, call.query.password),
  },
  change: {
    'POST /sys/sysUser/updatePassword': (call) => {
      checkPassword(call, call.query.oldPassword);
      call.account.password = call.query.newPassword;
      call.account.stepsDone.password = true;
    },
    'POST /sys/sysUser/updateEmail': (call) => {
      const email = unusedEmail(call, call.query.email);
      // The proof is for the new address, not for the one that the account has now.
      if (!call.session.takeProof(email)) throw new CloudError('1010020', 'Verification code incorrect');
      call.plant.renameAccount(call.account, email);
    },
    'POST /sys/sysUser/update': ({ account, body }) => {
      if (body.id !== account.id) throw refused();
      const { username, firstName, lastName, noLongerRemind, needPasswordValidation } = body;
      // Only null or missing fields keep the old value. False and empty texts are stored, so that
      // a flag can be switched off and a name emptied.
      account.name = username ?? account.name;
      account.firstName = firstName ?? account.firstName;
      account.lastName = lastName ?? account.lastName;
      account.statementDeny = noLongerRemind ?? account.statementDeny;
      account.asksPassword = needPasswordValidation ?? account.asksPassword;
    },
    'POST /sys/sysUser/updateAvatarPath': ({ account, query }) => {
      // A missing path removes the picture.
      account.image = query.avatarPath ?? '';
    },
    'POST /sys/sysUser/deleteWithCode': (call) => {
      const { userId, email, verifyCode } = call.body;
      // Both id and email must be the caller's own, else a code for another address could be
      // redeemed here.
      if (userId !== call.account.id || email !== call.account.email) throw refused();
      redeemCode(call, email, verifyCode);
      deleteAccount(call, call.account);
    },
    'POST /sys/sysOrg/update': ({ plant, account, body }) => {
      const organisation = plant.organisations.find(({ id }) => id === account.organisationId);
      // Accounts without an organisation are refused too, although orgIdOf gives them an id for
      // their settings.
      if (!organisation || body.id !== organisation.id) throw refused();
      const { name, detailAddress: address, countryId } = body;
      Object.assign(organisation, { name, address, countryId });
      // organisationRecord reads the country from the account's region, so it has to be set here
      // as well as on the organisation.
      account.settings.region = countryId;
    },
  },
};
