/** The usage statistics service. */
export interface Analytics {
  logEvent(name: string, properties: Record<string, unknown>): Promise<void>;
}
