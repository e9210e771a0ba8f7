/** The plant's time: real time until it is set, stopped or sped up. */
export class Clock {
  private shown: number;
  private since: number;
  private pace = 1;

  constructor(
    time?: number,
    private readonly realNow: () => number = Date.now,
  ) {
    this.since = realNow();
    this.shown = time ?? this.since;
  }

  now(): number {
    return this.shown + (this.realNow() - this.since) * this.pace;
  }

  get speed(): number {
    return this.pace;
  }

  set({ time = this.now(), speed = this.pace }: { time?: number; speed?: number }): void {
    this.shown = time;
    this.since = this.realNow();
    this.pace = speed;
  }
}
