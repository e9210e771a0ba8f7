import { randomBytes, randomInt } from 'node:crypto';

/** Who is logged in, and the codes that went out by e-mail. */
export class Session {
  private readonly tokens = new Map<string, string>();
  private readonly codes = new Map<string, string>();
  private readonly provedAddresses = new Set<string>();

  constructor(private readonly sendMail: (email: string, text: string) => void) {}

  logIn(accountId: string): string {
    const token = randomBytes(16).toString('hex');
    this.tokens.set(token, accountId);
    return token;
  }

  accountId(token: unknown): string | undefined {
    return typeof token === 'string' ? this.tokens.get(token) : undefined;
  }

  logOut(accountId: string): void {
    for (const [token, id] of this.tokens) if (id === accountId) this.tokens.delete(token);
  }

  expireAll(): void {
    this.tokens.clear();
  }

  sendCode(email: string): void {
    const code = String(randomInt(100_000, 1_000_000));
    this.codes.set(email.toLowerCase(), code);
    this.sendMail(email, `Verification code ${code}`);
  }

  codeOf(email: string): string | undefined {
    return this.codes.get(email.toLowerCase());
  }

  /** Whether the code is right, which also proves the address; it holds on. */
  checkCode(email: string, code: unknown): boolean {
    const isRight = this.codeOf(email) === String(code);
    if (isRight) this.provedAddresses.add(email.toLowerCase());
    return isRight;
  }

  /** Whether the code for the address was entered rightly before. That holds once. */
  takeProof(email: string): boolean {
    this.codes.delete(email.toLowerCase());
    return this.provedAddresses.delete(email.toLowerCase());
  }

  /** A code holds once. */
  takeCode(email: string, code: unknown): boolean {
    if (this.codeOf(email) !== String(code)) return false;
    return this.codes.delete(email.toLowerCase());
  }
}
