export interface NotificationChannel {
  id: string;
  name: string;
  description: string;
  importance: number;
  badge: boolean;
}

/** The engagement service. Calls reach it in the order given. */
export interface Engagement {
  /** Starts it quietly, with network reporting on; the channels are made on Android only. */
  start(channels: NotificationChannel[]): Promise<void>;
  /** Tells who is signed in and registers the phone for the service's push messages. */
  logIn(profile: object): Promise<void>;
  updateProfile(profile: object): Promise<void>;
  setLocation(latitude: number, longitude: number): Promise<void>;
  recordEvent(name: string, properties: Record<string, unknown>): Promise<void>;
}
