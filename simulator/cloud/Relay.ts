import type { RegisterBank } from '../inverter/registerBank';
import { notFound } from './CloudError';

export interface Order {
  registerStart: number;
  registerEnd: number;
  value: string;
}

interface Command {
  pollsLeft: number;
  results: Record<string, 0 | 1>;
}

/** Writes to devices through the cloud: sent at once, answered after some polls. */
export class Relay {
  /** How often a command is reported as pending before its result. */
  pendingPolls = 1;
  /** Devices answer a time-of-use plan with "FAILED". */
  refusesPlans = false;
  private readonly commands = new Map<string, Command>();
  private readonly plans = new Map<string, number>();

  send(bank: RegisterBank, id: string, orders: Order[]): void {
    const results: Command['results'] = {};
    for (const { registerStart, registerEnd, value } of orders) {
      const words = Array.from({ length: value.length / 4 }, (_, index) =>
        Number.parseInt(value.slice(index * 4, index * 4 + 4), 16),
      );
      const isWhole = words.length === registerEnd - registerStart + 1 && value.length % 4 === 0;
      const isTaken = isWhole && !bank.refusesToWrite(registerStart, words.length);
      if (isTaken) bank.write(registerStart, words);
      for (let address = registerStart; address <= registerEnd; address++) results[address] = isTaken ? 1 : 0;
    }
    this.commands.set(id, { pollsLeft: this.pendingPolls, results });
  }

  result(id: string): string | Command['results'] {
    const command = this.commands.get(id);
    if (!command) throw notFound('Command');
    return command.pollsLeft-- > 0 ? 'PENDING' : command.results;
  }

  /** The status of a device's time-of-use plan begins anew with each plan sent. */
  startPlan(serial: string): void {
    this.plans.set(serial, this.pendingPolls);
  }

  planStatus(serial: string): 'SENDING' | 'SUCCESS' | 'FAILED' {
    const pollsLeft = this.plans.get(serial) ?? 0;
    this.plans.set(serial, pollsLeft - 1);
    if (pollsLeft > 0) return 'SENDING';
    return this.refusesPlans ? 'FAILED' : 'SUCCESS';
  }
}
