export interface WifiNetwork {
  ssid: string;
  /** Signal strength, from about -100 (hardly there) to -30 (beside it). */
  dBm: number;
}
