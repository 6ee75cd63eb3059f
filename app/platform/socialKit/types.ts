/** The social network's kit. Ask `tracking` before switching advertiser tracking on or logging an event. */
export interface SocialKit {
  start(): Promise<void>;
  setAdvertiserTracking(enabled: boolean): Promise<void>;
  logEvent(name: string, parameters?: Record<string, unknown>): Promise<void>;
  logPurchase(amount: number, currency: string, parameters: Record<string, string>): Promise<void>;
}
