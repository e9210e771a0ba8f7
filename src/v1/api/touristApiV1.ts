import { post } from './request';

interface Registration {
  username: string;
  email: string;
  firstName: string;
  lastName: string | null;
  /** As `passwordFormat` gives it. */
  password: string;
  code: string;
  /** "YYYY-MM-DD HH:mm:ss" */
  policyAgreeTime: string;
}

/** Mails a code; the type names what it is for. */
export const sendCode = (params: { email: string; emailType: number }) =>
  post({ url: '/sys/tourist/email', params, isInterceptor: false });

/** Resolves when the code is the one that was mailed. */
export const checkCode = (params: { email: string; code: string }, isShowToast = false) =>
  post({ url: '/sys/tourist/checkCode', params, isShowToast, isInterceptor: false });

export const register = (data: Registration) => post({ url: '/sys/tourist/register', data, isInterceptor: false });
