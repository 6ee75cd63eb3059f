export interface CalendarEvent {
  title: string;
  location: string;
  /** A moment in UTC, as `toISOString` writes it. */
  startDate: string;
}

export interface Calendar {
  /** Opens the system's dialog for a new event; rejects when it can't be opened, as without the permission. */
  addEvent(event: CalendarEvent): Promise<void>;
}
