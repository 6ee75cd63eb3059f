/** None of these fails or needs waiting for. */
export interface CrashReports {
  /** Switches reporting on; with an over-the-air update running, reports carry its release name. */
  start(): void;
  /** A line that goes along with a later crash. */
  log(text: string): void;
  /** An exception that the app has survived. */
  report(error: Error): void;
  setAttribute(name: string, value: string): void;
}
