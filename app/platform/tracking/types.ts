/** "unavailable": the system has no such permission, as on Android. */
export type TrackingStatus = 'undetermined' | 'granted' | 'denied' | 'unavailable';

export interface TrackingPermission {
  status(): Promise<TrackingStatus>;
  /**
   * Shows the system's prompt if it was never answered, and gives the status that then holds. All who ask meanwhile wait
   * for the same answer.
   */
  request(): Promise<TrackingStatus>;
}
