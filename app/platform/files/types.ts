export interface Upload {
  uri: string;
  name: string;
  type: string;
}

export interface Files {
  exists(uri: string): boolean;
  /** Downloads into the app's documents and answers the file's address. Rejects on any status but success. */
  download(url: string, name: string): Promise<string>;
  /** Fetches a PDF and opens the file, so that the address, and a token in it, reaches no other app. */
  openDocument(url: string, name: string): Promise<void>;
  /** Adds a local file to a multipart body. */
  appendTo(form: FormData, field: string, file: Upload): Promise<void>;
}
