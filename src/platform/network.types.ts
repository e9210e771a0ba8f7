export interface Network {
  isConnected: boolean;
  isWifi: boolean;
  /** "wifi", "cellular", "ethernet", "vpn", "none", "unknown", ... */
  type: string;
}
