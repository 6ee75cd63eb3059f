/** What a failed request rejects with. It never holds the request, so it is safe to log and to keep. */
export type Failure = {
  /** Absent when the request was cancelled by a newer one. */
  message?: string;
  response?: { status: number; data: unknown };
};

export type Reply<Data> = {
  status: number;
  data: Data;
  /** The `Date` header of a successful reply: the server's own clock. */
  date?: string;
};
