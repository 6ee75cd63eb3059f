export interface Upload {
  uri: string;
  name: string;
  type: string;
}

export const PDF_HEAD_BYTES = 1024;

/** Readers accept the signature anywhere in a file's head. */
export function assertPdf(head: Uint8Array): void {
  if (!String.fromCharCode(...head).includes('%PDF-')) throw new Error('The document is not a PDF.');
}

export interface Files {
  exists(uri: string): boolean;
  /** Downloads into the app's documents and answers the file's address. Rejects on any status but success. */
  download(url: string, name: string): Promise<string>;
  /**
   * Fetches a PDF and opens the file, so that the address, and a token in it, reaches no other app.
   * Rejects when the reply is something else, such as an error page.
   */
  openDocument(url: string, name: string): Promise<void>;
  /** Removes the copies of opened documents and of picked photos. */
  forgetPersonal(): Promise<void>;
  /** A local JPEG file as a data address. */
  jpegData(uri: string): Promise<string>;
  /** Adds a local file to a multipart body. */
  appendTo(form: FormData, field: string, file: Upload): Promise<void>;
}
